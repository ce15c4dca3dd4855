import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function MessageContent() {
  return <PlaceholderPage route="messageContent" />;
}
