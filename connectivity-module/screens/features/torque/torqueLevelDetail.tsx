import { PlaceholderPage } from "../../../ui/placeholderPage";

export default function ToolFeatureTorqueLevelDetail() {
  return <PlaceholderPage route="torqueLevelDetail" />;
}
