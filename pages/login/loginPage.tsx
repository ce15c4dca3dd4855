import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function LoginPage() {
  return <PlaceholderPage route="loginPage" />;
}
