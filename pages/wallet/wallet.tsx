import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Wallet() {
  return <PlaceholderPage route="wallet" />;
}
