import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Status() {
  return <PlaceholderPage route="status" />;
}
