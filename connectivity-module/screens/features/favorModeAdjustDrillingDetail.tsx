import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFavModeDrillingDetail() {
  return <PlaceholderPage route="favorModeAdjustDrillingDetail" />;
}
