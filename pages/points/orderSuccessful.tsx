import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function OrderSuccessful() {
  return <PlaceholderPage route="orderSuccessful" />;
}
