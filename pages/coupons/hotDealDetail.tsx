import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function HotDealDetail() {
  return <PlaceholderPage route="hotDealDetail" />;
}
