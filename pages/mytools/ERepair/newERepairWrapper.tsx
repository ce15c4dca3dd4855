import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function NewERepairWrapper() {
  return <PlaceholderPage route="NewERepairWrapper" />;
}
