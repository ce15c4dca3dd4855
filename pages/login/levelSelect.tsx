import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function LevelSelect() {
  return <PlaceholderPage route="levelSelect" />;
}
