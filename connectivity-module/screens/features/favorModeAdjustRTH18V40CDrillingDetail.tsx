import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeRTH18V40CDrillingDetail() {
  return <PlaceholderPage route="favorModeAdjustRTH18V40CDrillingDetail" />;
}
