import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureServiceReminderWistelDetail() {
  return <PlaceholderPage route="serviceReminderWistelDetail" />;
}
