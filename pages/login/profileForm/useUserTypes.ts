import { type ConsumerType, memberApi } from "../../../foundation/api/member";
import { useReply } from "../../../foundation/api/useReply";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import { I18n } from "../../../foundation/text/I18n";

const pauseMs = 2000;

const pause = () => new Promise((resolve) => setTimeout(resolve, pauseMs));

/** The user types of a country. Without them there is no form, so it asks until it has them. */
export const useUserTypes = (
  country: string,
  onArrival: (types: ConsumerType[]) => void,
): ConsumerType[] | undefined =>
  useReply({ about: country, ask: userTypesOf, onReply: onArrival }).reply;

async function userTypesOf(country: string, gone: AbortSignal): Promise<ConsumerType[]> {
  for (let isFirst = true; ; isFirst = false) {
    try {
      return (await memberApi.getConsumerTypeListByCountry(country)).data;
    } catch (failure) {
      if (gone.aborted) throw failure;
      if (isFirst) dynamicToastInfo(I18n.t("userRegistration.userTypesFetchFailMsg"), 2);
      await pause();
      if (gone.aborted) throw failure;
    }
  }
}
