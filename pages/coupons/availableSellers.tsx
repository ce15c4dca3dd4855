import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function AvailableSellers() {
  return <PlaceholderPage route="availableSellers" />;
}
