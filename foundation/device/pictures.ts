import { backendAddress } from "../api/backendAddress";

/** Address of a smaller copy of a picture, which the back end makes. */
export function getCompressImage(address: string, quantity = 50, scale = 100): string {
  return `${backendAddress()}/imageproxy/${scale}/scale/${quantity}/quantity?url=${address}`;
}
