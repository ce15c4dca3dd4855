import { createWorker, PSM } from "tesseract.js";

import { servedFile } from "../served";

export interface TextReader {
  /** One text for each printed line. */
  read(picture: HTMLCanvasElement): Promise<string[]>;
  close(): void;
}

export async function startTextReader(): Promise<TextReader> {
  const worker = await createWorker("eng", 1, {
    workerPath: servedFile("tesseract/worker.min.js"),
    workerBlobURL: false,
    corePath: servedFile("tesseract/tesseract-core-simd-lstm.wasm.js"),
    langPath: servedFile("tesseract"),
  });
  // A nameplate is not a page of text: its lines can be anywhere.
  await worker.setParameters({ tessedit_pageseg_mode: PSM.SPARSE_TEXT, user_defined_dpi: "300" });
  return {
    async read(picture) {
      // Pass a data URL, not the canvas: browsers convert a canvas only when they are idle, which is rare under a live
      // picture.
      const { data } = await worker.recognize(picture.toDataURL("image/jpeg", 0.9));
      return data.text.split("\n").filter((line) => line.trim() !== "");
    },
    close: () => void worker.terminate(),
  };
}
