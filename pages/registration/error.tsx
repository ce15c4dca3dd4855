import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Error() {
  return <PlaceholderPage route="error" />;
}
