import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function SellerSelect() {
  return <PlaceholderPage route="sellerSelect" />;
}
