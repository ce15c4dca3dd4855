import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Rights() {
  return <PlaceholderPage route="rights" />;
}
