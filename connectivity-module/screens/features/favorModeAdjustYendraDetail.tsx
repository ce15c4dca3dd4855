import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeYendraDetail() {
  return <PlaceholderPage route="favorModeAdjustYendraDetail" />;
}
