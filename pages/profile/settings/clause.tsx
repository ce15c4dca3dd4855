import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function Clause() {
  return <PlaceholderPage route="clause" />;
}
