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
  // A nameplate is no page of text: its lines stand anywhere.
  await worker.setParameters({ tessedit_pageseg_mode: PSM.SPARSE_TEXT, user_defined_dpi: "300" });
  return {
    async read(picture) {
      // A canvas would be turned into a file when the browser is idle, and under a live picture it seldom is.
      const { data } = await worker.recognize(picture.toDataURL("image/jpeg", 0.9));
      return data.text.split("\n").filter((line) => line.trim() !== "");
    },
    close: () => void worker.terminate(),
  };
}
