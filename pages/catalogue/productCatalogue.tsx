import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function ProductCatalogue() {
  return <PlaceholderPage route="productCatalogue" />;
}
