import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Success() {
  return <PlaceholderPage route="success" />;
}
