import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function LanguageSelect() {
  return <PlaceholderPage route="languageSelect" />;
}
