import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Repair() {
  return <PlaceholderPage route="repair" />;
}
