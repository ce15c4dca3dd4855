import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function CashPolicy() {
  return <PlaceholderPage route="cashPolicy" />;
}
