import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function ProductCheck() {
  return <PlaceholderPage route="welcome" />;
}
