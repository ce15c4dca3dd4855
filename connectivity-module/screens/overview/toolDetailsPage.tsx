import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolDetailsPage() {
  return <PlaceholderPage route="toolDetailsPage" />;
}
