import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function CountryList() {
  return <PlaceholderPage route="countryList" />;
}
