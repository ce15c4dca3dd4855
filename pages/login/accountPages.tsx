import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function AccountPages() {
  return <PlaceholderPage route="ciam" />;
}
