import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Transactions() {
  return <PlaceholderPage route="transactions" />;
}
