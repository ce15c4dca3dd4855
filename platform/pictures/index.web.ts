import { toBase64 } from "../base64";
import { chooseFiles } from "../fileChooser";
import { permissions } from "../permissions";
import { permissionNames } from "../permissions/contract";
import {
  type PickedPicture,
  type PictureOptions,
  type Pictures,
  PicturesRefusedError,
} from "./contract";

const quality = 0.5;

/** Scaled down like the pictures of the phone's picker. A requested size crops to the middle of the picture. */
async function pictureOf(file: File, { crop }: PictureOptions): Promise<PickedPicture> {
  const image = await createImageBitmap(file);
  const { width, height } = crop ?? image;
  const scale = Math.max(width / image.width, height / image.height);
  const mime = file.type === "image/png" && !crop ? "image/png" : "image/jpeg";
  const canvas = new OffscreenCanvas(width, height);
  const sheet = canvas.getContext("2d");
  if (sheet && mime === "image/jpeg") {
    // Transparent parts would turn black in a JPEG.
    sheet.fillStyle = "white";
    sheet.fillRect(0, 0, width, height);
  }
  sheet?.drawImage(
    image,
    (width - image.width * scale) / 2,
    (height - image.height * scale) / 2,
    image.width * scale,
    image.height * scale,
  );
  image.close();
  const blob = await canvas.convertToBlob({ type: mime, quality });
  return {
    uri: URL.createObjectURL(blob),
    size: blob.size,
    width,
    height,
    mime,
    data: toBase64(new Uint8Array(await blob.arrayBuffer())),
  };
}

export const pictures: Pictures = {
  async chooseFromAlbum({ limit = 1, ...options } = {}) {
    const chosen = await chooseFiles({ accept: "image/*", multiple: limit > 1 });
    return Promise.all(chosen.slice(0, limit).map((file) => pictureOf(file, options)));
  },
  async takeWithCamera(options = {}) {
    const [answer] = await permissions.request([permissionNames.camera]);
    if (answer !== "granted") throw new PicturesRefusedError();
    // Browsers on phones open the camera for this; others let the member choose a file.
    const taken = await chooseFiles({ accept: "image/*", capture: "environment" });
    return Promise.all(taken.slice(0, 1).map((file) => pictureOf(file, options)));
  },
};
