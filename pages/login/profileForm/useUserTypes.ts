import { type ConsumerType, memberApi } from "#/foundation/api/member";
import { useReply } from "#/foundation/api/useReply";
import { I18n } from "#/foundation/text/I18n";

/** The user types of a country, without which there is no form. */
export const useUserTypes = (country: string, onArrival: (types: ConsumerType[]) => void) =>
  useReply({
    about: country,
    ask: async () => {
      const { data } = await memberApi.getConsumerTypeListByCountry(country);
      if (!data.length) throw new Error("The country has no user types.");
      return data;
    },
    onReply: onArrival,
    failureText: I18n.t("userRegistration.userTypesFetchFailMsg"),
  });
