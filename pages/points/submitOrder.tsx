import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function SubmitOrder() {
  return <PlaceholderPage route="submitOrder" />;
}
