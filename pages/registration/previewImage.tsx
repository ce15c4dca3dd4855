import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function PreviewImage() {
  return <PlaceholderPage route="previewImage" />;
}
