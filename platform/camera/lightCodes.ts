import BinaryBitmap from "@zxing/library/cjs/core/BinaryBitmap";
import HybridBinarizer from "@zxing/library/cjs/core/common/HybridBinarizer";
import DataMatrixReader from "@zxing/library/cjs/core/datamatrix/DataMatrixReader";
import QRCodeReader from "@zxing/library/cjs/core/qrcode/QRCodeReader";
import RGBLuminanceSource from "@zxing/library/cjs/core/RGBLuminanceSource";
import { decode } from "jpeg-js";

import type { Barcode } from "./contract";

const readers = [
  { reader: new DataMatrixReader(), format: "DATA_MATRIX", type: "datamatrix" },
  { reader: new QRCodeReader(), format: "QR_CODE", type: "qr" },
] as const;

/** The code in the middle of a picture, if it is light on dark. */
export function lightCodeIn(jpeg: Uint8Array): Barcode | undefined {
  const { width, height, data } = decode(jpeg, { useTArray: true });
  const shades = new Uint8ClampedArray(width * height);
  for (let at = 0; at < shades.length; at++) {
    // Codes are nearly grey, so one colour channel is enough.
    shades[at] = 255 - (data[at * 4 + 1] ?? 0);
  }
  const source = new RGBLuminanceSource(shades, width, height);
  const picture = new BinaryBitmap(new HybridBinarizer(source));
  for (const { reader, ...kind } of readers) {
    try {
      return { data: reader.decode(picture).getText(), ...kind };
    } catch {
      // The readers throw when they find no code of their kind.
    }
  }
  return undefined;
}
