import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function FeatureView() {
  return <PlaceholderPage route="featureView" />;
}
