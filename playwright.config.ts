import { defineConfig } from "@playwright/test";

export default defineConfig({
  testDir: "tests/browser",
  fullyParallel: true,
  workers: 5,
  // The longest walks through the app take 20 s on a quiet machine.
  timeout: 60_000,
  reporter: process.env.CI ? "line" : "list",
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    trace: "retain-on-failure",
    launchOptions: { executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" },
  },
});
