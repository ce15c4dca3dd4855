import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function RegistrationForm() {
  return <PlaceholderPage route="register" />;
}
