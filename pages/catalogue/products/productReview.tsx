import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function ProductReview() {
  return <PlaceholderPage route="productReview" />;
}
