import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function FirstProfile() {
  return <PlaceholderPage route="Register" />;
}
