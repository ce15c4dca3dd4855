import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolInformationPage() {
  return <PlaceholderPage route="toolInfoPage" />;
}
