// The browser for whole-app tests and measurements: the one in CHROMIUM, or else an installed one.
import { execFileSync } from "node:child_process";

import { run } from "./prepare.mjs";

const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
  "msedge",
];

function onPath(name) {
  try {
    const finder = process.platform === "win32" ? "where" : "which";
    return execFileSync(finder, [name], { stdio: ["ignore", "pipe", "ignore"] })
      .toString()
      .split(/\r?\n/)[0];
  } catch {
    return "";
  }
}

/** The browser's full path. If none is installed, Playwright's own is downloaded once. */
export async function chromium() {
  const installed = process.env.CHROMIUM || names.map(onPath).find(Boolean);
  if (installed) return installed;
  const { chromium: own } = await import("@playwright/test");
  const { existsSync } = await import("node:fs");
  if (!existsSync(own.executablePath())) {
    console.log("Fetching a browser for the tests ...");
    await run("npx", ["playwright", "install", "chromium"], { quiet: true }).catch(() => {
      throw new Error(
        "The tests need Chromium or Chrome. Install one, or name its path in CHROMIUM.",
      );
    });
  }
  return own.executablePath();
}
