import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function BatchSubmitReview() {
  return <PlaceholderPage route="batchSubmitReview" />;
}
