import { scanFromURLAsync } from "expo-camera";
import { File, Paths } from "expo-file-system";
import { recognizeText } from "expo-mlkit-ocr";

import type { Barcode } from "./contract";
import { negative } from "./negative";
import { barcodeOf, kinds } from "./phoneCodes";

/** The codes in a JPEG that are light on dark. */
export async function lightCodesIn(jpeg: Uint8Array): Promise<Barcode[]> {
  const turned = new File(Paths.cache, "negative.bmp");
  turned.write(negative(jpeg));
  return (await scanFromURLAsync(turned.uri, kinds)).map(barcodeOf);
}

/** The texts in a picture, one for each block. */
export async function textsIn(uri: string): Promise<string[]> {
  const { blocks } = await recognizeText(uri);
  return blocks.map(({ text }) => text);
}
