import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function BannerDetail() {
  return <PlaceholderPage route="bannerDetail" />;
}
