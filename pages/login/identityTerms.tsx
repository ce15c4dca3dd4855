import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function IdentityTerms() {
  return <PlaceholderPage route="tc" />;
}
