import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function AccountDeletion() {
  return <PlaceholderPage route="accountDeletion" />;
}
