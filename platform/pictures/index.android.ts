import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { ImagePickerAsset } from "expo-image-picker";

import type { PickedPicture, PictureOptions } from "./contract";
import { asJpeg, picturesOf, quality } from "./picker";

async function pictureOf(
  asset: ImagePickerAsset,
  { crop }: PictureOptions,
): Promise<PickedPicture> {
  const isTooLarge = crop !== undefined && asset.width > crop.width;
  if (!crop || (!isTooLarge && asset.mimeType === "image/jpeg")) return asJpeg(asset);
  // The member has chosen the section; now scale it to the requested size.
  const whole = ImageManipulator.manipulate(asset.uri);
  const cut = await (isTooLarge ? whole.resize({ width: crop.width }) : whole).renderAsync();
  const {
    uri,
    width,
    height,
    base64 = "",
  } = await cut.saveAsync({
    format: SaveFormat.JPEG,
    compress: quality,
    base64: true,
  });
  return {
    uri,
    size: new File(uri).size,
    width,
    height,
    mime: "image/jpeg",
    data: base64,
  };
}

export const pictures = picturesOf(pictureOf);
