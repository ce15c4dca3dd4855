import { Toast } from "#/common/overlays/toast";
import { documents } from "#/platform/documents";
import { files } from "#/platform/files";

import { uploadApi } from "../api/uploads";
import { showWait } from "../feedback/toast";
import { I18n } from "../text/I18n";
import { largestFile, tellTooLarge } from "./choosePicture";

export interface UploadedFile {
  /** Its address at the back end. */
  uri: string;
  /** The name to show. */
  name: string;
}

/**
 * Lets the member pick a PDF, and uploads it. Undefined if nothing was picked, or if it failed, which the member has
 * been told.
 */
export async function choosePdf(): Promise<UploadedFile | undefined> {
  try {
    const picked = await documents.choosePdf();
    if (!picked) return undefined;
    if (picked.size > largestFile) {
      tellTooLarge("registration.uploadPdf_to_large");
      return undefined;
    }
    return await upload(picked.uri);
  } catch (error) {
    console.warn("A PDF could not be uploaded.", error);
    Toast.info(I18n.t("uploadInvoice.upload_failed"));
    return undefined;
  }
}

async function upload(uri: string): Promise<UploadedFile> {
  const hideLoading = showWait();
  try {
    const content = await files.readBase64(uri);
    const { data } = await uploadApi.getPdfUri({
      base64String: `data:application/pdf;base64,${content}`,
    });
    const file = data.data;
    if (!file?.uri) throw new Error("The PDF was stored without an address.");
    return file;
  } finally {
    hideLoading();
  }
}
