import { CameraView, scanFromURLAsync } from "expo-camera";
import { File, Paths } from "expo-file-system";
import { recognizeText } from "expo-mlkit-ocr";

import type { Barcode } from "./contract";
import { lightCodeIn } from "./lightCodes";
import { negative } from "./negative";
import { barcodeOf, kinds } from "./phoneCodes";

/** The codes in a JPEG that are light on dark. */
export async function lightCodesIn(jpeg: Uint8Array): Promise<Barcode[]> {
  // Without Google's store, as on phones sold in China, the package refuses to read stills, though its reader would work.
  if (!CameraView.isModernBarcodeScannerAvailable) {
    const code = lightCodeIn(jpeg);
    return code ? [code] : [];
  }
  const turned = new File(Paths.cache, "negative.bmp");
  turned.write(negative(jpeg));
  return (await scanFromURLAsync(turned.uri, kinds)).map(barcodeOf);
}

/** The texts in a picture, one for each block. */
export async function textsIn(uri: string): Promise<string[]> {
  const { blocks } = await recognizeText(uri);
  return blocks.map(({ text }) => text);
}
