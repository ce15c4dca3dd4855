import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function HotDealSearch() {
  return <PlaceholderPage route="hotDealSearch" />;
}
