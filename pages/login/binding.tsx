import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Binding() {
  return <PlaceholderPage route="binding" />;
}
