import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function AntiFake() {
  return <PlaceholderPage route="antiFake" />;
}
