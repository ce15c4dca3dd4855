import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureRestReminderDetail() {
  return <PlaceholderPage route="restReminderDetail" />;
}
