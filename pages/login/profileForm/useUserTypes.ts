import { type ConsumerType, memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { I18n } from "#/foundation/text/I18n";

const pauseMs = 2000;

const noReply = { data: [] as ConsumerType[] };

const pause = () => new Promise((resolve) => setTimeout(resolve, pauseMs));

/** The user types of a country. The form can't do without them, so this asks until it has them. */
export const useUserTypes = (
  country: string,
  onArrival: (types: ConsumerType[]) => void,
): ConsumerType[] | undefined =>
  useReply({ about: country, ask: userTypesOf, onReply: onArrival }).reply;

async function userTypesOf(country: string, signal: AbortSignal): Promise<ConsumerType[]> {
  for (let isFirst = true; !signal.aborted; isFirst = false) {
    const { data } = await memberApi.getConsumerTypeListByCountry(country).catch(() => noReply);
    if (data.length > 0) return data;
    if (isFirst && !signal.aborted)
      dynamicToastInfo(I18n.t("userRegistration.userTypesFetchFailMsg"), 2);
    await pause();
  }
  return [];
}
