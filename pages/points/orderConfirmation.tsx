import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function OrderConfirmation() {
  return <PlaceholderPage route="orderConfirmation" />;
}
