import { useReply } from "#/foundation/api/useReply";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";

/** Opens the warranty terms for a tool, if its country has them. */
export function useWarrantyTerms() {
  const navigation = useAppNavigation();
  const country = useAppSelector((state) => state.login.consumerInfo?.country ?? "");
  const { send, isWaiting } = useReply({
    ask: (_tool: { isHeavyDuty?: boolean }) => loadCountryAttributes(country),
    onReply: (attributes, { isHeavyDuty }) => {
      const link = attributes[isHeavyDuty ? "Heavy Duty" : "Non-heavy Duty"];
      if (!navigation.isFocused()) return;
      if (!link) return dynamicToastInfo(I18n.t("registration.no_result"), 2);
      navigation.navigate(link.includes("pdf") ? "pdfWebview" : "registerWebview", {
        link,
        url: link,
        title: I18n.t("registration.agree_terms_link"),
      });
    },
  });
  return { openWarrantyTerms: send, isWaiting };
}
