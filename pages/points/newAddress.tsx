import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function NewAddress() {
  return <PlaceholderPage route="newAddress" />;
}
