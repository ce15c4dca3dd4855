/** What the bundler puts in the place of `import()`. */
interface ImportPart {
  (part: number, paths: unknown, name?: string): Promise<unknown>;
  prefetch(part: number, paths: unknown, name?: string): void;
}
declare const __loadBundleAsync: (path: string) => Promise<void>;

const importPart = require("expo/internal/async-require-module") as ImportPart;

/**
 * What several pages share lies in files of its own, and has to be there before the code of such a page runs. The table
 * of them stands in the built page (scripts/pageScripts.mjs); while developing there is none.
 */
const table = document.getElementById("shared")?.textContent;
const shared = table
  ? (JSON.parse(table) as { addresses: string[]; needs: Record<number, number[]> })
  : undefined;

const retryMs = 1000;

async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  try {
    const needed = shared?.needs[wanted[0]] ?? [];
    if (needed.length > 0) importPart.prefetch(...wanted);
    await Promise.all(needed.map((at) => __loadBundleAsync(shared!.addresses[at]!)));
    return await importPart(...wanted);
  } catch (failure) {
    if (!(failure instanceof Error) || !("request" in failure)) throw failure;
    // The file did not arrive. A page that fails to load would take the whole app down, so it waits for the network.
    await new Promise((resolve) => setTimeout(resolve, retryMs));
    return laterImport(...wanted);
  }
}

module.exports = Object.assign(laterImport, importPart);
