import { createHash } from "node:crypto";
import { readdirSync } from "node:fs";
import { join } from "node:path";

import { defineConfig, type Plugin } from "vitest/config";

const folders = [
  "app",
  "common",
  "connectivity-module",
  "foundation",
  "i18n",
  "pages",
  "platform",
  "scripts",
  "stand-in",
  "tests",
];

/**
 * Compiled modules name the files that they import. Those kept from an earlier run would go on importing a file from
 * where it was then, or the one that another has replaced since.
 */
const keepWhileFilesStay: Plugin = {
  name: "keep-while-files-stay",
  configureVitest({ experimental_defineCacheKeyGenerator: defineKey }) {
    const files = folders.flatMap((folder) =>
      readdirSync(join(import.meta.dirname, folder), { recursive: true }).map(
        (name) => `${folder}/${String(name)}`,
      ),
    );
    const key = createHash("sha1").update(files.join()).digest("hex");
    defineKey(() => key);
  },
};

export default defineConfig({
  plugins: [keepWhileFilesStay],
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
  resolve: {
    tsconfigPaths: true,
    alias: [{ find: /^react-native$/, replacement: "react-native-web/dist/cjs/index.js" }],
    extensions: [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"],
    mainFields: ["module", "main"],
  },
  test: {
    include: ["**/*.test.{ts,tsx}"],
    exclude: ["node_modules", "android", "dist", "tests/native"],
    setupFiles: ["tests/unmounted.ts"],
    // Ends a test that hangs, and never one that is only slow.
    testTimeout: 60_000,
    experimental: { fsModuleCache: true },
    server: {
      deps: { inline: [/react-native(?!-web)/, /@react-navigation/, /node_modules\/expo/] },
    },
  },
});
