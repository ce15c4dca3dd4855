import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function WithDraw() {
  return <PlaceholderPage route="withDraw" />;
}
