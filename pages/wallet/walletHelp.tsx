import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function WalletHelp() {
  return <PlaceholderPage route="walletHelp" />;
}
