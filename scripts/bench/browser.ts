import { cpSync, existsSync, mkdirSync, symlinkSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";

import { type Browser, chromium, type Page } from "@playwright/test";

import { type Backend, startBackend } from "#/stand-in/backend/server";

import { run } from "../prepare.mjs";
import { type Figure, median } from "./figures";
import { newPhone, slowDown, tellWhenShown, timeShown } from "./phone";

const root = resolve(__dirname, "../..");
const rounds = 7;

/** What people notice: the time to the first screen, to the page behind a press, and how a long list scrolls. */
export async function measure(): Promise<Figure[]> {
  const minimalRoot = await buildMinimalApp();
  const [ours, minimal, large] = await Promise.all([
    startBackend({ webRoot: join(root, "dist/web") }),
    startBackend({ webRoot: minimalRoot }),
    startBackend({ webRoot: join(root, "dist/web"), edition: "global" }),
  ]);
  const [country] = large.world.countries;
  for (let at = 0; at < 1000; at++)
    large.world.countries.push({ ...country!, code: `Z${at}`, name: `Country ${at}` });
  const [tool] = large.world.tools;
  for (let at = 0; at < 10_000; at++)
    large.world.tools.push({
      ...tool!,
      baretoolNum: `B${at}`,
      name: `${at < 9900 ? "Drill" : "Saw"} ${at}`,
    });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    const times = await inRounds({
      visitor: () => firstScreen(browser, ours, "welcome to"),
      least: () => firstScreen(browser, minimal, "the first screen"),
      member: () => firstScreen(browser, ours, "register tools", "amir"),
      inbox: () => fromHomeTo(browser, ours, "Messages", "marketing"),
      scan: () => fromHomeTo(browser, ours, "REGISTER TOOLS", "please scan"),
      countries: () => longestFrame(browser, large, openCountries),
      products: () => longestFrame(browser, large, openProducts, "amir"),
      hits: () => fromKeyToHits(browser, large),
      tools: () => longestFrame(browser, ours, openTools, "amir"),
    });
    const { visitor, member, least, inbox, scan, countries, products, hits, tools } = bestOf(times);
    return [
      { name: "First screen of a visitor", value: visitor, unit: "ms" },
      { name: "First screen of a member", value: member, unit: "ms" },
      { name: "First screen of a minimal app", value: least, unit: "ms" },
      {
        name: "The visitor's to the minimal one",
        value: median(times.map((round) => round.visitor / round.least)),
        unit: "times",
        goal: 1.5,
      },
      { name: "From a press on the home page to the inbox", value: inbox, unit: "ms", goal: 150 },
      { name: "From a press on the home page to the camera", value: scan, unit: "ms", goal: 150 },
      {
        name: "Longest frame while 1,000 countries scroll",
        value: countries,
        unit: "ms",
        goal: hitch,
      },
      {
        name: "Longest frame while 10,000 products scroll",
        value: products,
        unit: "ms",
        goal: hitch,
      },
      {
        name: "Longest frame while 200 tools scroll and call",
        value: tools,
        unit: "ms",
        goal: hitch,
      },
      {
        name: "From a key to its hits among 10,000 products",
        value: hits,
        unit: "ms",
        goal: 100,
      },
    ];
  } finally {
    await browser.close();
    await Promise.all([ours.close(), minimal.close(), large.close()]);
  }
}

/** The measurements alternate, so that a busy moment of the machine affects them all. */
async function inRounds<Name extends string>(
  measurements: Record<Name, () => Promise<number>>,
): Promise<Record<Name, number>[]> {
  const times: Record<Name, number>[] = [];
  for (let round = 1; round <= rounds; round++) {
    console.log(`Round ${round} of ${rounds} ...`);
    const taken = {} as Record<Name, number>;
    for (const name of Object.keys(measurements) as Name[])
      taken[name] = await measurements[name]();
    times.push(taken);
  }
  return times;
}

/** The fastest round shows what the app costs; anything above comes from the machine. */
function bestOf<Name extends string>(times: Record<Name, number>[]): Record<Name, number> {
  const best = { ...times[0]! };
  for (const round of times)
    for (const name of Object.keys(round) as Name[]) best[name] = Math.min(best[name], round[name]);
  return best;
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

/** From opening the address to the frame that shows the text, on a slow processor with an empty cache. */
async function firstScreen(
  browser: Browser,
  backend: Backend,
  text: string,
  member?: string,
): Promise<number> {
  const page = await newPhone(browser, backend, member);
  await slowDown(page);
  await page.addInitScript(tellWhenShown(text, "0"));
  const time = await timeShown(page, () => page.goto("/app/", { waitUntil: "commit" }));
  await page.context().close();
  return time;
}

/** From a press on the home page to the first frame of the page behind it, which then slides in. */
async function fromHomeTo(
  browser: Browser,
  backend: Backend,
  button: string,
  text: string,
): Promise<number> {
  const page = await newPhone(browser, backend, "amir");
  // By then the pages behind the home page have loaded.
  await page.goto("/app/", { waitUntil: "networkidle" });
  await slowDown(page);
  await page.evaluate(
    `addEventListener("click", ({ timeStamp }) => ${tellWhenShown(text, "timeStamp")}, true)`,
  );
  const time = await timeShown(page, () => page.getByRole("button", { name: button }).click());
  await page.context().close();
  return time;
}

/** In ms. A list that stops for longer seems to be stuck for a moment; a busy machine alone costs a frame or two. */
const hitch = 50;

async function openCountries(page: Page): Promise<void> {
  await page.getByText("Select country/region").click();
  await page.getByText("Country 1", { exact: true }).waitFor();
}

async function openProducts(page: Page): Promise<void> {
  await page.getByRole("button", { name: "PRODUCT CATALOG" }).click();
  await page.getByRole("button", { name: "Details" }).first().waitFor();
}

/** Opens the list of new tools, while each of them advertises ten times a second. */
async function openTools(page: Page): Promise<void> {
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  await page.getByRole("tab", { name: "Connectivity" }).click();
  await page.getByText("we are not liable for damage").hover();
  await page.mouse.wheel(0, 5000);
  await press("Agree");
  for (const asked of ["would like to use Bluetooth", "access your tool location"]) {
    await page.getByText(asked).waitFor();
    await press("OK");
    await page.getByText(asked).waitFor({ state: "detached" });
  }
  await page.evaluate("desk.crowd(200)");
  await press("Add Tools");
  await press("OK");
  await page.getByRole("button", { name: "S/N:" }).nth(80).waitFor();
}

/** From a key press to the first search result. */
async function fromKeyToHits(browser: Browser, backend: Backend): Promise<number> {
  const page = await newPhone(browser, backend, "amir");
  await page.goto("/app/");
  await openProducts(page);
  await page.getByRole("button", { name: "Segment/Product Name/Baretool" }).click();
  await page.getByRole("search").getByRole("textbox").waitFor();
  await page.evaluate(
    `addEventListener("input", ({ timeStamp }) => ${tellWhenShown("saw 9900", "timeStamp")}, true)`,
  );
  const time = await timeShown(page, () => page.keyboard.press("w"));
  await page.context().close();
  return time;
}

async function longestFrame(
  browser: Browser,
  backend: Backend,
  open: (page: Page) => Promise<void>,
  member?: string,
): Promise<number> {
  const page = await newPhone(browser, backend, member);
  await page.goto("/app/");
  await open(page);
  const frames = await page.evaluate<number[]>(`(async () => {
    const list = [...document.querySelectorAll("div")]
      .filter((part) => getComputedStyle(part).overflowY === "auto")
      .reduce((longest, part) => (part.scrollHeight > longest.scrollHeight ? part : longest));
    const frame = () => new Promise(requestAnimationFrame);
    const lengths = [];
    let before = await frame();
    let way = 60;
    let moved = 0;
    for (let drawn = 0; drawn < 180; drawn++) {
      const top = list.scrollTop;
      list.scrollTop += way;
      moved += Math.abs(list.scrollTop - top);
      // Rows that are still to be drawn make a list longer later.
      if (list.scrollTop === top) way = -way;
      const now = await frame();
      lengths.push(now - before);
      before = now;
    }
    if (moved < 60 * 150) throw new Error("The list did not scroll");
    return lengths;
  })()`);
  await page.context().close();
  return Math.max(...frames);
}
