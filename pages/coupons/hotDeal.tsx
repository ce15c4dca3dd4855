import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function HotDeal() {
  return <PlaceholderPage route="hotDeal" />;
}
