import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Certification() {
  return <PlaceholderPage route="certification" />;
}
