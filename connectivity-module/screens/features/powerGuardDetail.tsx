import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeaturePowerGuardDetail() {
  return <PlaceholderPage route="powerGuardDetail" />;
}
