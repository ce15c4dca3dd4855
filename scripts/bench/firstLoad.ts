import { gzipSync } from "node:zlib";

import { chromium, type Response } from "@playwright/test";

import { startBackend } from "#/stand-in/backend/server";

import { newPhone } from "./phone";

export const firstLoadGoal = 350;

/** The compressed size in KB of everything that a visitor's browser loads before the first press. */
export async function firstLoad(): Promise<number> {
  const backend = await startBackend({ webRoot: "dist/web" });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const page = await newPhone(browser, backend);
    const loaded = new Map<string, Response>();
    page.on("response", (response) => {
      if (response.url().includes("/app/")) loaded.set(response.url(), response);
    });
    await page.goto("/app/", { waitUntil: "networkidle" });
    const bodies = await Promise.all([...loaded.values()].map((response) => response.body()));
    const sizes = bodies.map((body) => Math.min(body.length, gzipSync(body).length));
    return sizes.reduce((sum, size) => sum + size, 0) / 1000;
  } finally {
    await browser.close();
    await backend.close();
  }
}
