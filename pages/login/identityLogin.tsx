import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function IdentityLogin() {
  return <PlaceholderPage route="webviewPage" />;
}
