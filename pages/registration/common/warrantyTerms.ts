import type { AppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { I18n } from "../../../foundation/text/I18n";
import { loadCountryAttributes } from "../../../foundation/member/countryAttributes";

/** Opens the warranty terms for a tool. A country without them, or a failed call, opens nothing. */
export async function openWarrantyTerms(
  navigation: Pick<AppNavigation, "isFocused" | "navigate">,
  country: string,
  isHeavyDuty: boolean | undefined,
): Promise<void> {
  // The form goes on without them.
  const attributes = await loadCountryAttributes(country).catch(() => undefined);
  const link = attributes?.[isHeavyDuty ? "Heavy Duty" : "Non-heavy Duty"];
  if (!link || !navigation.isFocused()) return;
  navigation.navigate(link.includes("pdf") ? "pdfWebview" : "registerWebview", {
    link,
    url: link,
    title: I18n.t("registration.agree_terms_link"),
  });
}
