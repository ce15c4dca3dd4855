import { Asset } from "expo-asset";

import { backendAddress } from "../api/backendAddress";

/** Width and height of one of the app's own pictures. */
export function getImageRatio(picture: number | string): [number, number] {
  const { width, height } = Asset.fromModule(picture);
  return [width ?? 0, height ?? 0];
}

/** Address of a smaller copy of a picture, which the back end makes. */
export function getCompressImage(address: string, quantity = 50, scale = 100): string {
  return `${backendAddress()}/imageproxy/${scale}/scale/${quantity}/quantity?url=${address}`;
}
