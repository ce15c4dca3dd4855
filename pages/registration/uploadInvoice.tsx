import { PlaceholderPage } from "../../foundation/widgets/placeholderPage";

export function UploadInvoice() {
  return <PlaceholderPage route="uploadInvoice" />;
}
