import { PlaceholderPage } from "../../ui/placeholderPage";

export default function ToolFeatureDustExtractionDetail() {
  return <PlaceholderPage route="dustExtractionDetail" />;
}
