import { mainStore } from "#/foundation/store/mainStore";
import type { ParticipatedDetail, RegisterProductInfo } from "#/foundation/store/records";
import type { UploadedFile } from "#/foundation/uploads/choosePdf";
import { dataAddress, uploadPicture } from "#/foundation/uploads/uploadPicture";
import type { PickedPicture } from "#/platform/pictures/contract";

export const mostPictures = 2;

export interface Invoice {
  pictures: readonly PickedPicture[];
  /** Stored by the back end already, unlike the pictures. */
  pdf?: UploadedFile;
}

/** The products that one invoice is for. */
export interface InvoicedProducts {
  /** The main tool first. */
  ids: readonly (number | undefined)[];
  /** What they earned before. */
  rewards: readonly ParticipatedDetail[];
}

/** Without a tool of the member's list, those of the registration under way. */
export function invoicedProducts(tool: RegisterProductInfo | undefined): InvoicedProducts {
  if (tool) return { ids: [tool.productCode], rewards: [] };
  const { registerProductSuccessInfo, kitRegisterProductSuccessInfo, activeList } =
    mainStore.getState().productRegister;
  const records = [registerProductSuccessInfo, ...kitRegisterProductSuccessInfo];
  return { ids: records.map(({ id }) => id), rewards: activeList };
}

/** Uploads the pictures. The receipts name all files by their addresses. */
export async function storeInvoice({ pictures, pdf }: Invoice): Promise<string> {
  const addresses = await Promise.all(
    pictures.map((picture) => uploadPicture(dataAddress(picture))),
  );
  return [...addresses, ...(pdf ? [pdf.uri] : [])].join(",");
}
