import { useReply } from "#/foundation/api/useReply";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";

/** Opens the warranty terms for a tool. In a country without them it opens nothing. */
export function useWarrantyTerms(): (tool: { isHeavyDuty?: boolean }) => void {
  const navigation = useAppNavigation();
  const country = useAppSelector((state) => state.login.consumerInfo?.country ?? "");
  const { send } = useReply({
    ask: (_tool: { isHeavyDuty?: boolean }) => loadCountryAttributes(country),
    onReply: (attributes, { isHeavyDuty }) => {
      const link = attributes[isHeavyDuty ? "Heavy Duty" : "Non-heavy Duty"];
      if (!link || !navigation.isFocused()) return;
      navigation.navigate(link.includes("pdf") ? "pdfWebview" : "registerWebview", {
        link,
        url: link,
        title: I18n.t("registration.agree_terms_link"),
      });
    },
  });
  return send;
}
