// Generates the list of licences in the settings from the licence files of the packages that the phones' apps contain.
// Run it after adding or removing packages, and commit the result.
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { root, run } from "./prepare.mjs";

const list = "pages/profile/settings/licences.json";
const count = 60;
/** The minimum and maximum number of characters that the page can show. */
const lengths = { title: [6, 46], copyRight: [37, 112], value: [451, 1018] };
const names = { MIT: "MIT License", ISC: "ISC License", "Apache-2.0": "Apache License 2.0" };

const read = (...path) => readFileSync(join(root, ...path), "utf8");
const { dependencies } = JSON.parse(read("package.json"));
const inOneLine = (text) => text.replace(/\s+/g, " ").trim();

/** The folders of all packages that are part of an app. */
async function packagesInApp() {
  const target = "dist/licences";
  const options = ["--platform", "android", "--platform", "ios", "--no-bytecode", "--source-maps"];
  await run("npx", ["expo", "export", ...options, "--output-dir", target], { quiet: true });
  const sources = readdirSync(join(root, target), { recursive: true })
    .filter((file) => file.endsWith(".map"))
    .flatMap((file) => JSON.parse(read(target, file)).sources);
  rmSync(join(root, target), { recursive: true });
  const folders = sources.map((file) => /.*node_modules\/(?:@[^/]+\/)?[^/]+/.exec(file)?.[0]);
  // Of some packages the app uses only the native half.
  const withNativeHalf = Object.keys(dependencies)
    .map((name) => `/node_modules/${name}`)
    .filter((folder) => ["android", "ios"].some((half) => existsSync(join(root, folder, half))));
  return [...new Set([...folders.filter(Boolean), ...withNativeHalf])];
}

/** A package as the page shows it, if it has a suitable licence file. */
function entryOf(folder) {
  const { name, license } = JSON.parse(read(folder, "package.json"));
  const file = readdirSync(join(root, folder)).find((other) => /^licen[cs]e/i.test(other));
  const text = file && names[license] ? read(folder, file) : "";
  const holders = text.match(/^\W*Copyright .*/gm) ?? [];
  const [terms = ""] = /^(?:Permission|Licensed under) [^]*/m.exec(text) ?? [];
  const entry = {
    title: `##${name.replace("@", "")}`,
    copyRight: `${names[license]} ${holders.map(inOneLine).join(", ")}`,
    value: terms
      .split(/\n\s*\n/)
      .map(inOneLine)
      .join(""),
  };
  const fits = Object.entries(lengths).every(
    ([field, [least, most]]) => entry[field].length >= least && entry[field].length <= most,
  );
  return fits ? [entry] : [];
}

const isDirect = (folder) => folder.replace("/node_modules/", "") in dependencies;

const folders = (await packagesInApp()).sort();
const ordered = [...folders.filter(isDirect), ...folders.filter((folder) => !isDirect(folder))];
const entries = ordered.flatMap(entryOf).slice(0, count);
if (entries.length < count) throw new Error(`Only ${entries.length} licences fit the page.`);
writeFileSync(join(root, list), `${JSON.stringify(entries, null, 2)}\n`);
