import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function GiftDetail() {
  return <PlaceholderPage route="giftDetail" />;
}
