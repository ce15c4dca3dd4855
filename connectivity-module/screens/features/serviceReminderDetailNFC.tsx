import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureServiceReminderDetailNFC() {
  return <PlaceholderPage route="serviceReminderDetailNFC" />;
}
