import { PlaceholderPage } from "../../../foundation/widgets/placeholderPage";

export function PdfWebview() {
  return <PlaceholderPage route="pdfWebview" />;
}
