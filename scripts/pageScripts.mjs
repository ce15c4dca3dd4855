// Decides when each script of the built page loads. The bundler puts everything that several pages share into one file,
// which would have to load before any of them. This splits that file, so that each page loads only what it needs.
import { createHash } from "node:crypto";
import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { basename, join } from "node:path";

const folder = "_expo/static/js/web";

export function arrangeScripts(build) {
  const page = join(build, "index.html");
  const html = readFileSync(page, "utf8");
  const tags = /<script src="([^"]*)" defer><\/script>/g;
  const addresses = [...html.matchAll(tags)].map(([, address]) => address);
  const shared = addresses.find((address) => address.includes("/__common-"));
  if (!shared) throw new Error("The build has no part that pages share");

  const first = addresses.filter((address) => address !== shared);
  const preloads = first.map((address) => `<link rel="preload" href="${address}" as="script" />`);
  const table = JSON.stringify(splitSharedPart(build, shared, first));
  const scripts = `${preloads.join("")}
<script type="application/json" id="shared">${table}</script>
<script>(${runAfterSplashScreen})(${JSON.stringify(first)})</script></body>`;
  writeFileSync(
    page,
    html.replace(tags, "").replace("</body>", () => scripts),
  );
}

/** Runs in the page. Without it, cached scripts would run before anything is visible. */
function runAfterSplashScreen(addresses) {
  const run = () => {
    for (const src of addresses)
      document.body.append(Object.assign(document.createElement("script"), { src, async: false }));
  };
  // A hidden tab renders no frames, so don't wait for one.
  if (document.hidden) run();
  else requestAnimationFrame(run);
}

/**
 * Splits the shared file. Returns the addresses of the new files and, by the number of each part that loads later,
 * which of them it needs (read by platform/browserBuild/laterImport.ts).
 */
function splitSharedPart(build, shared, first) {
  const modulesIn = (address) => modulesOf(join(build, folder, basename(address)));
  const held = new Map(modulesIn(shared).map((module) => [module.id, module]));
  const atOnce = first.flatMap(modulesIn);
  const parts = [
    ...laterParts([...atOnce, ...held.values()], modulesIn),
    // A part that has no file of its own is itself a shared module.
    ...atOnce.flatMap(({ id: area, needs }) =>
      needs.filter((id) => held.has(id)).map((id) => ({ id, area, needs: [id] })),
    ),
  ];

  const users = new Map([...held.keys()].map((id) => [id, new Set()]));
  for (const part of parts) {
    const needed = new Set(part.needs);
    for (const id of needed) {
      if (!held.has(id)) continue;
      users.get(id).add(part);
      for (const need of held.get(id).needs) needed.add(need);
    }
  }

  const groups = new Map();
  for (const module of held.values()) {
    const name = groupOf([...users.get(module.id)]);
    groups.set(name, [...(groups.get(name) ?? []), module]);
  }
  const files = [...groups.values()].map((modules) => {
    const text = modules.map((module) => module.text).join("");
    const name = `shared-${createHash("md5").update(text).digest("hex")}.js`;
    writeFileSync(join(build, folder, name), text);
    return { modules, address: shared.replace(basename(shared), name) };
  });
  rmSync(join(build, folder, basename(shared)));
  const needs = {};
  for (const part of parts)
    for (const [at, { modules }] of files.entries())
      if (modules.some(({ id }) => users.get(id).has(part))) (needs[part.id] ??= []).push(at);
  return { addresses: files.map(({ address }) => address), needs };
}

/**
 * Members wait for the home page, so it gets a file of its own. Other modules are grouped by the areas that need them.
 */
function groupOf(parts) {
  if (parts.some(({ address }) => address?.includes("/HomePage-"))) return "home page";
  const areas = new Set(parts.map(({ area }) => area));
  return areas.size > 2 ? "many areas" : [...areas].sort().join();
}

/**
 * The parts that the page imports later, directly or through another such part. Parts that are reached through the same
 * file form an area.
 */
function laterParts(modules, modulesIn) {
  const parts = new Map();
  const add = (module, area) => {
    for (const [id, address] of Object.entries(module.later)) {
      if (parts.has(id)) continue;
      const brought = modulesIn(address);
      parts.set(id, { id, address, area, needs: brought.flatMap(({ needs }) => needs) });
      for (const inner of brought) add(inner, area);
    }
  };
  for (const module of modules) add(module, module.id);
  return [...parts.values()];
}

/** Each definition starts on a new line, and ends with the numbers of the module and of its imports. */
function modulesOf(file) {
  const definitions = readFileSync(file, "utf8").split(/^(?=__d\()/m);
  return definitions.flatMap((text) => {
    if (!text.startsWith("__d(")) return [];
    const end = /\},(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);\s*(?:__r\(\d+\);\s*)*$/;
    const [, id, imports] = end.exec(text) ?? [];
    if (!imports) throw new Error(`${basename(file)} has a module of unknown form`);
    const { paths: later = {}, ...needs } = JSON.parse(imports);
    const isNow = (need) => !Object.hasOwn(later, need);
    return [{ id: Number(id), text, later, needs: Object.values(needs).filter(isNow) }];
  });
}
