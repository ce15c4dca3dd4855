import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Select() {
  return <PlaceholderPage route="Select" />;
}
