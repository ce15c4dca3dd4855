import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureFactoryResetDetail() {
  return <PlaceholderPage route="factoryResetDetail" />;
}
