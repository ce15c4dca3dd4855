import { registrationApi } from "../../../foundation/api/registration";
import { uploadApi } from "../../../foundation/api/uploads";
import { mainStore } from "../../../foundation/store/mainStore";
import type { RegisteredProduct } from "../../../foundation/store/records";
import type { PickedPicture } from "../../../platform/pictures/contract";

export const dataAddress = ({ mime, data }: PickedPicture): string => `data:${mime};base64,${data}`;

/** Stores a picture, given as a data address. Resolves with where it is. */
export async function uploadPicture(base64String: string): Promise<string> {
  return (await uploadApi.uploadImg({ base64String })).data.data.uri;
}

/** Ties an uploaded invoice to a registered product, which may earn something by it. */
export async function postReceipt(
  productId: number | undefined,
  mediaId: string,
): Promise<RegisteredProduct> {
  const country = mainStore.getState().login.consumerInfo?.country ?? "";
  const receipt = { productId, mediaId, userType: "CONSUMER", country } as const;
  return (await registrationApi.postReceiptImage(receipt)).data.data;
}
