import { PlaceholderPage } from "../../ui/placeholderPage";

export default function AlertDetails() {
  return <PlaceholderPage route="alertDetail" />;
}
