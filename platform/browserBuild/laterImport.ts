type ImportPart = (part: number, paths: unknown, name?: string) => Promise<unknown>;
const importPart = require("expo/internal/async-require-module") as ImportPart;

const retryMs = 1000;

/** The bundler replaces `import()` by this. */
async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  try {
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
