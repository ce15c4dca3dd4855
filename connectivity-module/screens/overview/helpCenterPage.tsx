import { PlaceholderPage } from "../../ui/placeholderPage";

export default function HelpCenterPage() {
  return <PlaceholderPage route="helpCenterPage" />;
}
