import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureOrientationDetail() {
  return <PlaceholderPage route="electronicAngleDetectionDetail" />;
}
