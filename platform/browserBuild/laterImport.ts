/** The bundler replaces `import()` by this. */
interface ImportPart {
  (part: number, paths: unknown, name?: string): Promise<unknown>;
  prefetch(part: number, paths: unknown, name?: string): void;
}
declare const __loadBundleAsync: (path: string) => Promise<void>;

const importPart = require("expo/internal/async-require-module") as ImportPart;

/**
 * Modules that several pages share are in files of their own, which must load before the code of such a page runs. The
 * table of them is part of the built page (scripts/pageScripts.mjs); during development there is none.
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
    // The file could not be loaded. A page that fails to load would take the whole app down, so retry until the network
    // is back.
    await new Promise((resolve) => setTimeout(resolve, retryMs));
    return laterImport(...wanted);
  }
}

module.exports = Object.assign(laterImport, importPart);
