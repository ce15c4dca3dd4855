import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function MyReferral() {
  return <PlaceholderPage route="myReferral" />;
}
