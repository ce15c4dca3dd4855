import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeSpeedLevelDetail() {
  return <PlaceholderPage route="favorModeSpeedLevelDetail" />;
}
