import { I18n } from "#/foundation/text/I18n";
import { ClausePage } from "#/foundation/widgets/clausePage";

/** The long text about cash; the wallet has the short one. */
export const CashPolicy = () => (
  <ClausePage title={I18n.t("chinaWallet.profitInstruction")} clause={10} part="content2" />
);
