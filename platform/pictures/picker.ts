import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from "expo-image-picker";

import { decodedSize } from "../base64";
import {
  type PickedPicture,
  type PictureOptions,
  type Pictures,
  PicturesRefusedError,
} from "./contract";

export const quality = 0.5;

const pickerOptions = ({ crop }: PictureOptions): ImagePickerOptions => ({
  mediaTypes: ["images"],
  quality,
  base64: true,
  ...(crop && {
    allowsEditing: true,
    aspect: [crop.width, crop.height],
    shape: crop.circle ? "oval" : "rectangle",
  }),
});

/** The picker tells the type and size of the original, such as a HEIC. The data is a smaller JPEG. */
export function asJpeg({ uri, width, height, base64 }: ImagePickerAsset): PickedPicture {
  if (!base64) throw new Error("The picker gave no data.");
  return { uri, size: decodedSize(base64), width, height, mime: "image/jpeg", data: base64 };
}

/** The album and the camera of both phones, which differ in how they convert what was picked. */
export const picturesOf = (
  pictureOf: (asset: ImagePickerAsset, options: PictureOptions) => Promise<PickedPicture>,
): Pictures => ({
  async chooseFromAlbum({ limit = 1, ...options } = {}) {
    const { assets } = await launchImageLibraryAsync({
      ...pickerOptions(options),
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
    });
    return Promise.all((assets ?? []).map((asset) => pictureOf(asset, options)));
  },
  async takeWithCamera(options = {}) {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new PicturesRefusedError();
    const { assets } = await launchCameraAsync(pickerOptions(options));
    return Promise.all((assets ?? []).map((asset) => pictureOf(asset, options)));
  },
});
