// The browser for whole-app tests and measurements: the one in CHROMIUM, or else an installed one.
import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";

import { root, run } from "./prepare.mjs";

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
  // Asked in a process of its own, since Playwright refuses to be loaded twice, as by `npm run bench`.
  const ask = 'require("@playwright/test").chromium.executablePath()';
  const own = execFileSync(process.execPath, ["-p", ask], { cwd: root }).toString().trim();
  if (!existsSync(own)) {
    console.log("Fetching a browser for the tests ...");
    await run("npx", ["playwright", "install", "chromium"], { quiet: true }).catch(() => {
      throw new Error(
        "The tests need Chromium or Chrome. Install one, or name its path in CHROMIUM.",
      );
    });
  }
  return own;
}
