import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function MyTools() {
  return <PlaceholderPage route="myTools" />;
}
