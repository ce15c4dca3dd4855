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

const retryMs = 1000;

async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  try {
    if (shared && !isReady) {
      importPart.prefetch(...wanted);
      await __loadBundleAsync(shared);
      isReady = true;
    }
    return await importPart(...wanted);
  } catch (failure) {
    if (!(failure instanceof Error) || !("request" in failure)) throw failure;
    // The file did not arrive. A page that fails to load would take the whole app down, so it waits for the network.
    await new Promise((resolve) => setTimeout(resolve, retryMs));
    return laterImport(...wanted);
  }
}

module.exports = Object.assign(laterImport, importPart);
