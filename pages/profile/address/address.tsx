import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Address() {
  return <PlaceholderPage route="address" />;
}
