import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function AccountDeletionReason() {
  return <PlaceholderPage route="accountDeletionReason" />;
}
