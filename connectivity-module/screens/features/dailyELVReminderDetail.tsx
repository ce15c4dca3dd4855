import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureDailyELVReminderDetail() {
  return <PlaceholderPage route="dailyELVReminderDetail" />;
}
