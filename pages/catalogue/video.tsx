import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function Video() {
  return <PlaceholderPage route="video" />;
}
