import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function ReviewCenter() {
  return <PlaceholderPage route="reviewCenter" />;
}
