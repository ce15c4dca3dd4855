type ImportPart = (part: number, paths: unknown, name?: string) => Promise<unknown>;
const importPart = require("expo/internal/async-require-module") as ImportPart;

const engine = globalThis as { ErrorUtils?: unknown };

/**
 * What the bundler puts in the place of `import()`. Where a module fails to run, the bundler tells React Native's
 * handler of errors, which ends the app. Without that handler the import fails, and costs one page.
 */
async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  const { ErrorUtils } = engine;
  engine.ErrorUtils = undefined;
  try {
    // The module has run when this returns, so nothing else misses the handler.
    return importPart(...wanted);
  } finally {
    engine.ErrorUtils = ErrorUtils;
  }
}

module.exports = Object.assign(laterImport, importPart);
