import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function MigrationPage() {
  return <PlaceholderPage route="MigrationPage" />;
}
