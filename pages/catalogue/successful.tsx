import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Successful() {
  return <PlaceholderPage route="successful" />;
}
