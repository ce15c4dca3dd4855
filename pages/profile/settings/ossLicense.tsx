import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function OssLicense() {
  return <PlaceholderPage route="ossLicense" />;
}
