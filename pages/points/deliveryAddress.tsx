import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function DeliveryAddress() {
  return <PlaceholderPage route="deliveryAddress" />;
}
