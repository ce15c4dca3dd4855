import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Coupon() {
  return <PlaceholderPage route="coupon" />;
}
