import type { BarcodeScanningResult } from "expo-camera";

import type { Barcode } from "./contract";

export const kinds: ("qr" | "datamatrix")[] = ["qr", "datamatrix"];

/** How Android's reader of stills names the kind; the live picture's has words for it. */
const dataMatrixNumber = 16;

/** `data` is made for people to read, and can leave parts of the code out. */
export function barcodeOf({ data, raw = data, type }: BarcodeScanningResult): Barcode {
  const isDataMatrix = type === "datamatrix" || Number(type) === dataMatrixNumber;
  return isDataMatrix
    ? { data: raw, type: "datamatrix", format: "DATA_MATRIX" }
    : { data: raw, type: "qr", format: "QR_CODE" };
}
