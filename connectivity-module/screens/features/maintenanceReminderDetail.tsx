import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureServiceReminderDetail() {
  return <PlaceholderPage route="maintenanceReminderDetail" />;
}
