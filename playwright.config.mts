import { defineConfig } from "@playwright/test";

import { chromium } from "./scripts/chromium.mjs";

export default defineConfig({
  testDir: "tests/browser",
  globalSetup: "./tests/browser/build.mjs",
  fullyParallel: true,
  workers: 5,
  // A quiet machine needs a tenth of these. They end a test that hangs, and never one that is only slow.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: process.env["CI"] ? "line" : "list",
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    // A trace takes a quarter of the time; `--trace on` brings it.
    screenshot: "only-on-failure",
    launchOptions: { executablePath: await chromium() },
  },
});
