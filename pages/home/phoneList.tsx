import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function PhoneList() {
  return <PlaceholderPage route="phoneList" />;
}
