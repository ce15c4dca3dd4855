import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function ChinaWallet() {
  return <PlaceholderPage route="chinaWallet" />;
}
