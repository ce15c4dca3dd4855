import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function SubmitReview() {
  return <PlaceholderPage route="submitReview" />;
}
