import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function CouponStatus() {
  return <PlaceholderPage route="couponStatus" />;
}
