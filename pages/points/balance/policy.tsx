import { colors } from "#/common/looks/colors";
import { clauseText } from "#/foundation/api/terms";
import { I18n } from "#/foundation/text/I18n";
import { TextPage } from "#/foundation/widgets/textPage";

/** How points are earned and when they expire. */
export const Policy = () => (
  <TextPage
    title={I18n.t("points.point_policy")}
    about={{ clause: 5 }}
    ask={clauseText}
    ground={colors.band}
  />
);
