import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function GiftList() {
  return <PlaceholderPage route="GiftList" />;
}
