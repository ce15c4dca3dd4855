import { defineConfig } from "@playwright/test";

export default defineConfig({
  testDir: "tests/browser",
  fullyParallel: false,
  workers: 4,
  reporter: process.env.CI ? "line" : "list",
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    trace: "retain-on-failure",
    launchOptions: { executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" },
  },
});
