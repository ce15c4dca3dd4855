import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function WxLogin() {
  return <PlaceholderPage route="wxLogin" />;
}
