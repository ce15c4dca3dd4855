import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function ProductDetail() {
  return <PlaceholderPage route="productDetail" />;
}
