import { PlaceholderPage } from "../../../ui/placeholderPage";

export default function ToolFeatureFavoriteTorqueLevelsDetail() {
  return <PlaceholderPage route="favoriteTorqueLevelsDetail" />;
}
