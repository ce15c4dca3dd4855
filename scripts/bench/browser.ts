import { type Browser, chromium, type Page, type Response } from "@playwright/test";
import { buildSync } from "esbuild";
import { cpSync, existsSync, mkdirSync, symlinkSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { gzipSync } from "node:zlib";

import { type Backend, startBackend } from "../../stand-in/backend/server";
import { run } from "../prepare.mjs";
import { type Figure, median } from "./figures";

const root = resolve(__dirname, "../..");
const rounds = 7;
const slowdown = 4;
const displayTurn = 1000 / 60;

/** What a visitor feels: the first screen, the size of its load, a long list under the finger. */
export async function measure(): Promise<Figure[]> {
  const minimalRoot = await buildMinimalApp();
  const [ours, minimal] = await Promise.all([
    startBackend({ webRoot: join(root, "dist/web") }),
    startBackend({ webRoot: minimalRoot }),
  ]);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const times = { ours: [] as number[], minimal: [] as number[] };
    // In turns, so that a busy moment of the machine meets both.
    for (let round = 0; round < rounds; round++) {
      times.ours.push(await firstScreen(browser, ours, "welcome to"));
      times.minimal.push(await firstScreen(browser, minimal, "the first screen"));
    }
    // The quickest round is what the app costs; what others take longer comes from the machine.
    const start = Math.min(...times.ours);
    const least = Math.min(...times.minimal);
    const table = await englishTable(browser);
    return [
      { name: "First screen", value: start, unit: "ms" },
      { name: "First screen of a minimal app", value: least, unit: "ms" },
      {
        name: "The first in relation to the second",
        value: start / least,
        unit: "times",
        goal: 1.2,
      },
      { name: "First load, zipped", value: await firstLoad(browser, ours), unit: "KB", goal: 350 },
      { name: "The English table's share of the start", value: (100 * table) / start, unit: "%" },
      {
        name: "Longest frame while 1,000 rows scroll",
        value: await longestFrame(browser, ours),
        unit: "ms",
        goal: displayTurn,
      },
    ];
  } finally {
    await browser.close();
    await Promise.all([ours.close(), minimal.close()]);
  }
}

async function buildMinimalApp(): Promise<string> {
  const project = join(root, "dist/minimal-app");
  const built = join(project, "dist");
  if (existsSync(built)) return built;
  mkdirSync(project, { recursive: true });
  cpSync(join(root, "scripts/bench/minimalApp"), project, { recursive: true });
  writeFileSync(join(project, "package.json"), '{ "name": "minimal", "main": "index.js" }');
  writeFileSync(
    join(project, "app.json"),
    '{ "expo": { "name": "minimal", "slug": "minimal", "platforms": ["web"], "web": { "bundler": "metro" }, "experiments": { "baseUrl": "/app" } } }',
  );
  if (!existsSync(join(project, "node_modules")))
    symlinkSync(join(root, "node_modules"), join(project, "node_modules"), "dir");
  await run("npx", ["expo", "export", "--platform", "web", "--output-dir", "dist"], {
    quiet: true,
    cwd: project,
  });
  return built;
}

async function newPhone(browser: Browser, backend: Backend): Promise<Page> {
  const context = await browser.newContext({
    baseURL: backend.url,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
  });
  return context.newPage();
}

/** From opening the address to the frame that shows the text, on a slow processor and with nothing cached. */
async function firstScreen(browser: Browser, backend: Backend, text: string): Promise<number> {
  const page = await newPhone(browser, backend);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  // The page tells by itself, since asking it would be work for it too. The script is a text, because the
  // loader of these scripts puts helpers into functions that a page lacks.
  await page.addInitScript(`(function look() {
    if (!document.body?.textContent.toLowerCase().includes(${JSON.stringify(text)})) requestAnimationFrame(look);
    else requestAnimationFrame(() => console.log("First screen", performance.now()));
  })()`);
  const drawn = page.waitForEvent("console", (line) => line.text().startsWith("First screen"));
  await page.goto("/app/", { waitUntil: "commit" });
  const value = Number((await drawn).text().split(" ").at(-1));
  await page.context().close();
  return value;
}

async function firstLoad(browser: Browser, backend: Backend): Promise<number> {
  const page = await newPhone(browser, backend);
  const loaded: Response[] = [];
  page.on("response", (response) => {
    if (response.url().includes("/app/")) loaded.push(response);
  });
  await page.goto("/app/");
  await page.getByText("welcome to").waitFor();
  const bodies = await Promise.all([...loaded].map((response) => response.body()));
  const total = bodies.reduce((sum, body) => sum + Math.min(body.length, gzipSync(body).length), 0);
  await page.context().close();
  return total / 1000;
}

/** Time to read the table's script, as a part of what the start reads. */
async function englishTable(browser: Browser): Promise<number> {
  const { outputFiles } = buildSync({
    entryPoints: [join(root, "i18n/en/index.ts")],
    bundle: true,
    minify: true,
    format: "iife",
    globalName: "table",
    write: false,
  });
  const page = await browser.newPage();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    // A comment of its own keeps the browser from using what it read before.
    times.push(
      await page.evaluate((script) => {
        const started = performance.now();
        (0, eval)(script);
        return performance.now() - started;
      }, `${outputFiles[0]!.text}\n// ${round}`),
    );
  }
  await page.close();
  return median(times);
}

async function longestFrame(browser: Browser, backend: Backend): Promise<number> {
  const [row] = backend.world.countries;
  backend.world.settings.edition = "global";
  backend.world.countries.push(
    ...Array.from({ length: 1000 }, (_, at) => ({
      ...row!,
      code: `Z${at}`,
      name: `Country ${at}`,
    })),
  );
  const page = await newPhone(browser, backend);
  await page.goto("/app/");
  await page.getByText("Select country/region").click();
  await page.getByText("Country 1", { exact: true }).waitFor();
  const frames = await page.evaluate<number[]>(`(async () => {
    const list = [...document.querySelectorAll("div")].findLast((part) => part.scrollHeight > 20000);
    const frame = () => new Promise(requestAnimationFrame);
    const lengths = [];
    let before = await frame();
    for (let drawn = 0; drawn < 180; drawn++) {
      list.scrollTop += 60;
      const now = await frame();
      lengths.push(now - before);
      before = now;
    }
    return lengths;
  })()`);
  await page.context().close();
  // A frame lasts whole turns of the display, which the page's clock tells only roughly.
  return Math.round(Math.max(...frames) / displayTurn) * displayTurn;
}
