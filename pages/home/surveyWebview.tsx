import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function SurveyWebview() {
  return <PlaceholderPage route="surveyWebview" />;
}
