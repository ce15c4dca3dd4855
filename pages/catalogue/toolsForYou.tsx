import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function ToolsForYou() {
  return <PlaceholderPage route="toolsForYou" />;
}
