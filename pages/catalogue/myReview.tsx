import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function MyReview() {
  return <PlaceholderPage route="myReview" />;
}
