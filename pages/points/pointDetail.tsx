import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function PointDetail() {
  return <PlaceholderPage route="pointDetail" />;
}
