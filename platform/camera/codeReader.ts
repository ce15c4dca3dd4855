import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";

import { servedFile } from "../served";
import type { Barcode } from "./contract";

prepareZXingModule({ overrides: { locateFile: (name: string) => servedFile(name) } });

/**
 * Reads only the kinds of codes that are on tools and boxes: any other barcode beside them would be taken for the
 * wanted one.
 */
export async function readCodes(picture: ImageData): Promise<Barcode[]> {
  const found = await readBarcodes(picture, {
    formats: ["QRCode", "DataMatrix"],
    maxNumberOfSymbols: 4,
    // Keep the separators between the elements of a GS1 code, as the phone's reader does.
    textMode: "Plain",
  });
  return found.map(({ text, symbology }) =>
    symbology === "DataMatrix"
      ? { data: text, format: "DATA_MATRIX", type: "datamatrix" }
      : { data: text, format: "QR_CODE", type: "qr" },
  );
}
