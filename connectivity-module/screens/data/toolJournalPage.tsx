import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolJournalPage() {
  return <PlaceholderPage route="toolJournalPage" />;
}
