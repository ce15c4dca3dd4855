import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";
import { TextPage } from "#/foundation/widgets/textPage";

import { announcement } from "./legalTexts";

/** "About us" or "Contact us", as the maker tells it. */
export function Rights() {
  const { page } = useRouteParams<"rights">();
  const kind = page === I18n.t("setting.au") ? "AU" : "CU";
  return <TextPage title={page} about={{ kind }} ask={announcement} />;
}
