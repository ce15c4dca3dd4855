import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function RedeemHistory() {
  return <PlaceholderPage route="redeemHistory" />;
}
