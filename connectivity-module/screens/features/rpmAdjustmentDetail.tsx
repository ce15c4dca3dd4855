import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureRPMAdjustmentDetail() {
  return <PlaceholderPage route="rpmAdjustmentDetail" />;
}
