import { PlaceholderPage } from "../../ui/placeholderPage";

export default function LandingPage() {
  return <PlaceholderPage route="landingPage" />;
}
