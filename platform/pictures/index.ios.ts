import { isDevice } from "expo-device";
import { File } from "expo-file-system";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import type { ImagePickerAsset } from "expo-image-picker";

import type { PickedPicture, PictureOptions, Pictures } from "./contract";
import { asJpeg, picturesOf, quality } from "./picker";

/** The phone lets members crop to squares only. For any other shape take the middle of the picture. */
async function cut(
  picked: PickedPicture,
  { width, height }: { width: number; height: number },
): Promise<PickedPicture> {
  const square = await ImageManipulator.manipulate(picked.uri).renderAsync();
  const scale = Math.min(square.width / width, square.height / height);
  const part = { width: Math.floor(width * scale), height: Math.floor(height * scale) };
  const middle = ImageManipulator.manipulate(square).crop({
    originX: Math.floor((square.width - part.width) / 2),
    originY: Math.floor((square.height - part.height) / 2),
    ...part,
  });
  const whole = await (scale > 1 ? middle.resize({ width, height }) : middle).renderAsync();
  const { uri, base64 = "" } = await whole.saveAsync({
    format: SaveFormat.JPEG,
    compress: quality,
    base64: true,
  });
  return {
    ...picked,
    uri,
    size: new File(uri).size,
    width: whole.width,
    height: whole.height,
    data: base64,
  };
}

const pictureOf = async (asset: ImagePickerAsset, { crop }: PictureOptions) =>
  crop ? cut(asJpeg(asset), crop) : asJpeg(asset);

const { chooseFromAlbum, takeWithCamera } = picturesOf(pictureOf);

export const pictures: Pictures = {
  chooseFromAlbum,
  async takeWithCamera(options) {
    // Opening a camera that does not exist ends the app.
    if (!isDevice) throw new Error("A simulator has no camera.");
    return takeWithCamera(options);
  },
};
