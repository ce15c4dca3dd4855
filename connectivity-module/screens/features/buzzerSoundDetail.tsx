import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureBuzzerSoundDetail() {
  return <PlaceholderPage route="buzzerSoundDetail" />;
}
