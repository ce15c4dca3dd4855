import { PlaceholderPage } from "../../../ui/placeholderPage";

export default function ToolFeatureTorqueLevelDetailNoJointType() {
  return <PlaceholderPage route="torqueLevelDetailNoJointType" />;
}
