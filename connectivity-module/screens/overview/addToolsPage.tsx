import { PlaceholderPage } from "../../ui/placeholderPage";

export default function AddToolsPage() {
  return <PlaceholderPage route="addToolsPage" />;
}
