import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolAlertsPage() {
  return <PlaceholderPage route="toolAlertsPage" />;
}
