import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function RedeemCoupon() {
  return <PlaceholderPage route="redeemCoupon" />;
}
