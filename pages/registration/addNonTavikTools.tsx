import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function AddNonTavikTools() {
  return <PlaceholderPage route="addNonTavikTools" />;
}
