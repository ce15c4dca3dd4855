import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeDetail() {
  return <PlaceholderPage route="favorModeAdjustDetail" />;
}
