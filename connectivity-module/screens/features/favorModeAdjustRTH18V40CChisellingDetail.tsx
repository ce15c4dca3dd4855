import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeRTH18V40CChisellingDetail() {
  return <PlaceholderPage route="favorModeAdjustRTH18V40CChisellingDetail" />;
}
