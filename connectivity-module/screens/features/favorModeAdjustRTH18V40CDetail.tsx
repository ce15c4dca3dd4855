import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeRTH18V40CDetail() {
  return <PlaceholderPage route="favorModeAdjustRTH18V40CDetail" />;
}
