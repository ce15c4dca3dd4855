import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Profile() {
  return <PlaceholderPage route="profile" />;
}
