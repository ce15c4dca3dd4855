type ImportPart = (part: number, paths: unknown, name?: string) => Promise<unknown>;
const importPart = require("expo/internal/async-require-module") as ImportPart;

const engine = globalThis as { ErrorUtils?: unknown };

/**
 * The bundler replaces `import()` by this. When a module throws while it loads, the bundler calls React Native's global
 * error handler, which ends the app. Without that handler the import rejects, and only one page is lost.
 */
async function laterImport(...wanted: Parameters<ImportPart>): Promise<unknown> {
  const { ErrorUtils } = engine;
  engine.ErrorUtils = undefined;
  try {
    // The module has run when this returns, so no other error misses the handler.
    return importPart(...wanted);
  } finally {
    engine.ErrorUtils = ErrorUtils;
  }
}

module.exports = Object.assign(laterImport, importPart);
