/** What the bundler puts in the place of `import()`. */
interface ImportPart {
  (part: number, paths: unknown, name?: string): Promise<unknown>;
  prefetch(part: number, paths: unknown, name?: string): void;
}
declare const __loadBundleAsync: (path: string) => Promise<void>;

const importPart = require("expo/internal/async-require-module") as ImportPart;

// What several pages share is a file of its own, which the first page does without (scripts/prepare.mjs).
// It has to be there before the code of any other page runs.
const shared = document.querySelector('script[type="shared"]')?.getAttribute("src");
let isReady = !shared;

async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  if (shared && !isReady) {
    importPart.prefetch(...wanted);
    await __loadBundleAsync(shared);
    isReady = true;
  }
  return importPart(...wanted);
}

module.exports = Object.assign(laterImport, importPart);
