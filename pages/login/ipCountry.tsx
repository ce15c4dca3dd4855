import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function IpCountry() {
  return <PlaceholderPage route="IpCountry" />;
}
