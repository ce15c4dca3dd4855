import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureWorkLightDetail() {
  return <PlaceholderPage route="workLightDetail" />;
}
