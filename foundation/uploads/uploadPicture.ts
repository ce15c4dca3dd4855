import type { PickedPicture } from "#/platform/pictures/contract";

import { uploadApi } from "../api/uploads";

export const dataAddress = ({ mime, data }: PickedPicture): string => `data:${mime};base64,${data}`;

/** Uploads a picture, given as a data URL. Resolves with its address. */
export async function uploadPicture(base64String: string): Promise<string> {
  const { uri } = (await uploadApi.uploadImg({ base64String })).data.data;
  if (!uri) throw new Error("The picture was stored without an address.");
  return uri;
}
