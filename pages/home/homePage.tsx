import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function HomePage() {
  return <PlaceholderPage route="HomePage" />;
}
