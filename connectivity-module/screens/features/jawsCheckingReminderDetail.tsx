import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureJawsCheckingReminderDetail() {
  return <PlaceholderPage route="jawsCheckingReminderDetail" />;
}
