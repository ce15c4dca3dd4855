import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function WithdrawStatus() {
  return <PlaceholderPage route="withdrawStatus" />;
}
