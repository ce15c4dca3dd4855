import { I18n } from "#/foundation/text/I18n";
import { ClausePage } from "#/foundation/widgets/clausePage";

/** How points are earned and when they expire. */
export const Policy = () => <ClausePage title={I18n.t("points.point_policy")} clause={5} />;
