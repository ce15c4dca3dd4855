import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Policy() {
  return <PlaceholderPage route="policy" />;
}
