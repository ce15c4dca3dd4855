// Copies large files that the browser app loads only when needed from their packages to where the built scripts are
// served, together with the pages and documents that a phone has among its own files.
import { copyFile, mkdir, readdir, stat, utimes } from "node:fs/promises";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const target = fileURLToPath(new URL("../public/served/", import.meta.url));
const shipped = fileURLToPath(new URL("../assets/shipped/", import.meta.url));
const find = createRequire(import.meta.url).resolve;
const findForTesseract = createRequire(find("tesseract.js/package.json")).resolve;

const files = {
  "zxing_reader.wasm": find("zxing-wasm/reader/zxing_reader.wasm"),
  "tesseract/worker.min.js": join(dirname(find("tesseract.js/package.json")), "dist/worker.min.js"),
  "tesseract/tesseract-core-simd-lstm.wasm.js": findForTesseract(
    "tesseract.js-core/tesseract-core-simd-lstm.wasm.js",
  ),
  "tesseract/eng.traineddata.gz": join(
    dirname(find("@tesseract.js-data/eng/package.json")),
    "4.0.0_best_int/eng.traineddata.gz",
  ),
  "pdf.worker.min.mjs": find("pdfjs-dist/build/pdf.worker.min.mjs"),
  ...Object.fromEntries((await readdir(shipped)).map((name) => [name, join(shipped, name)])),
};

/** Copies what is missing. Copies keep their date, so that a build does not count them as edited. */
export async function copyPublicFiles() {
  for (const [name, source] of Object.entries(files)) {
    const copy = join(target, name);
    const { size, atime, mtime } = await stat(source);
    const held = await stat(copy).catch(() => undefined);
    if (held?.size === size && held.mtime.getTime() === mtime.getTime()) continue;
    await mkdir(dirname(copy), { recursive: true });
    await copyFile(source, copy);
    await utimes(copy, atime, mtime);
  }
}
