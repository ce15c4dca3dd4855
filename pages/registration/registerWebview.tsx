import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function RegisterWebview() {
  return <PlaceholderPage route="registerWebview" />;
}
