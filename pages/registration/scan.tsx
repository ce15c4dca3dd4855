import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Scan() {
  return <PlaceholderPage route="scan" />;
}
