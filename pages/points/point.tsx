import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Point() {
  return <PlaceholderPage route="Point" />;
}
