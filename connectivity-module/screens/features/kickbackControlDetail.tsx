import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureKickbackControlDetail() {
  return <PlaceholderPage route="kickbackControlDetail" />;
}
