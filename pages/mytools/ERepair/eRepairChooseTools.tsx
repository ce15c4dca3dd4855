import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function ERepairChooseTools() {
  return <PlaceholderPage route="ERepairChooseTools" />;
}
