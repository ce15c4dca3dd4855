import type { BarcodeScanningResult } from "expo-camera";

import type { Barcode } from "./contract";

export const kinds: ("qr" | "datamatrix")[] = ["qr", "datamatrix"];

/** Android's reader of stills uses a number for the kind of code; the live picture uses names. */
const dataMatrixNumber = 16;

/** `data` is formatted for people, and can omit parts of the code. */
export function barcodeOf({ data, raw = data, type }: BarcodeScanningResult): Barcode {
  const isDataMatrix = type === "datamatrix" || Number(type) === dataMatrixNumber;
  return isDataMatrix
    ? { data: raw, type: "datamatrix", format: "DATA_MATRIX" }
    : { data: raw, type: "qr", format: "QR_CODE" };
}
