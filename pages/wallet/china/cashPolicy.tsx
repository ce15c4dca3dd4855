import { colors } from "#/common/looks/colors";
import { clauseText } from "#/foundation/api/terms";
import { I18n } from "#/foundation/text/I18n";
import { TextPage } from "#/foundation/widgets/textPage";

/** The long text about cash; the wallet has the short one. */
export const CashPolicy = () => (
  <TextPage
    title={I18n.t("chinaWallet.profitInstruction")}
    about={{ clause: 10, part: "content2" }}
    ask={clauseText}
    ground={colors.band}
  />
);
