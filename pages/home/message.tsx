import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Message() {
  return <PlaceholderPage route="message" />;
}
