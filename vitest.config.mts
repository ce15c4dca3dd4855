import { defineConfig } from "vitest/config";

export default defineConfig({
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
    setupFiles: ["tests/allTexts.ts", "tests/unmounted.ts"],
    // Ends a test that hangs, and never one that is only slow.
    testTimeout: 60_000,
    experimental: { fsModuleCache: true },
    server: {
      deps: { inline: [/react-native(?!-web)/, /@react-navigation/, /node_modules\/expo/] },
    },
  },
});
