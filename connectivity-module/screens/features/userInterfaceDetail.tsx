import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureUserInterfaceDetail() {
  return <PlaceholderPage route="userInterfaceDetail" />;
}
