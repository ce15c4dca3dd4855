import { recognizeText } from "expo-mlkit-ocr";

import type { Barcode } from "./contract";
import { lightCodeIn } from "./lightCodes";

/** The phone's own reader of stills detects QR codes only. */
export async function lightCodesIn(jpeg: Uint8Array): Promise<Barcode[]> {
  const code = lightCodeIn(jpeg);
  return code ? [code] : [];
}

/** The texts in a picture, one for each line: the phone joins them all into one block. */
export async function textsIn(uri: string): Promise<string[]> {
  const { blocks } = await recognizeText(uri);
  return blocks.flatMap(({ lines }) => lines.map(({ text }) => text));
}
