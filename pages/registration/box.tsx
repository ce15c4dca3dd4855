import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Box() {
  return <PlaceholderPage route="box" />;
}
