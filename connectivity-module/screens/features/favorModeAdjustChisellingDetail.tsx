import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeChisellingDetail() {
  return <PlaceholderPage route="favorModeAdjustChisellingDetail" />;
}
