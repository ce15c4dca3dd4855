import { getCompressImage } from "#/foundation/device/pictures";

/** What the app can show of a tool's invoice. */
export interface Invoice {
  /** Addresses of smaller copies. */
  pictures: readonly string[];
  pdf?: string;
}

/** ".pdf" stands at the end of the path or, in a file's name, at the end of the query. */
const isPdf = (link: string) => /^[^?]*\.pdf\?|\.pdf$/.test(link);

/** The address of an invoice that is nothing but one document. */
export const onlyPdf = (receiptImage: string): string | undefined =>
  !receiptImage.includes(",") && receiptImage.includes(".pdf") ? receiptImage : undefined;

/** Of several documents only the first can be seen. */
export function invoiceOf(receiptImage: string): Invoice {
  const links = receiptImage.split(",");
  const pictures = links.filter((link) => !isPdf(link));
  return { pictures: pictures.map((link) => getCompressImage(link, 60)), pdf: links.find(isPdf) };
}
