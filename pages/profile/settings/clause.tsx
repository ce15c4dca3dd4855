import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";
import { TextPage } from "#/foundation/widgets/textPage";

import { legalText, titleOf } from "./legalTexts";

/** A legal text. */
export function Clause() {
  const params = useRouteParams<"clause">() ?? {};
  const title = titleOf(params);
  return <TextPage title={title && I18n.t(title)} about={params} ask={legalText} />;
}
