// npm test: runs all checks in parallel. `npm test -- lint unit` runs only those.
import { readFileSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { generateNativeProjects } from "./nativeProjects.mjs";
import { checkNode, install, root, run } from "./prepare.mjs";

checkNode();
await install();

const quiet = { quiet: true };
const npx = (...args) => run("npx", args, quiet);

const checks = {
  format: () => npx("oxfmt", "--check"),
  lint: () => npx("oxlint", "--quiet"),
  "untyped lint": lintWithoutTypes,
  "android types": () => npx("tsc", "--noEmit", "-p", "tsconfig.android.json"),
  "ios types": () => npx("tsc", "--noEmit", "-p", "tsconfig.ios.json"),
  unit: () => npx("vitest", "run"),
  "phone bundles": compileForPhones,
  "phone pages": drawPhonePages,
  "phone projects": generateNativeProjects,
  "phone root": () => npx("jest", "--config", "tests/native/jest.config.js"),
  "whole app": () => npx("playwright", "test"),
};
/** It needs all processors. */
const last = "whole app";

/** The linter knows the types of the browser's files only. All others are checked by the rules that need none. */
async function lintWithoutTypes() {
  const { options: _types, ...config } = JSON.parse(
    readFileSync(join(root, ".oxlintrc.json"), "utf8"),
  );
  config.ignorePatterns = ["**/generated/**"];
  config.rules = Object.fromEntries(
    Object.entries(config.rules).filter(([name]) => !name.startsWith("typescript/")),
  );
  // In the same folder as the other one, since its patterns are relative to that.
  const file = join(root, ".oxlintrc.untyped.json");
  writeFileSync(file, JSON.stringify(config));
  try {
    return await npx("oxlint", "--quiet", "--config", file);
  } finally {
    rmSync(file);
  }
}

const phones = ["android", "ios"];
let bundling;
/** The release build's script for each phone, shared by several checks. */
const phoneScripts = () => (bundling ??= bundleForPhones());

async function bundleForPhones() {
  const target = "dist/phone";
  rmSync(join(root, target), { recursive: true, force: true });
  const platforms = phones.flatMap((phone) => ["--platform", phone]);
  const asScript = ["--no-bytecode", "--no-minify"];
  await npx("expo", "export", ...platforms, ...asScript, "--output-dir", target);
  return phones.map((phone) => {
    const folder = join(root, target, "_expo/static/js", phone);
    return join(folder, readdirSync(folder)[0]);
  });
}

/** Compiles the bundles with the phones' own engine, which rejects some code that Node accepts. */
async function compileForPhones() {
  const systems = { darwin: "osx-bin", linux: "linux64-bin", win32: "win64-bin" };
  const compiler = join(
    "node_modules/hermes-compiler/hermesc",
    systems[process.platform],
    "hermesc",
  );
  const options = ["-emit-binary", "-O0", "-w"];
  await Promise.all(
    (await phoneScripts()).map((script) =>
      run(compiler, [...options, "-out", `${script}.hbc`, script], quiet),
    ),
  );
}

/** Runs the bundles in a stand-in for the phone, whose engine and native modules know no more than the real ones. */
async function drawPhonePages() {
  const { require: load } = await import("tsx/cjs/api");
  const { drawPages } = load("../tests/phone/drawPages.ts", import.meta.url);
  const { androidBuild } = load("../tests/phone/androidBuild.ts", import.meta.url);
  const { iosBuild } = load("../tests/phone/iosBuild.ts", import.meta.url);
  const [android, ios] = await phoneScripts();
  return drawPages([androidBuild(android), iosBuild(ios)]);
}

const chosen = process.argv.slice(2);
const unknown = chosen.filter((name) => !(name in checks));
if (unknown.length > 0) {
  console.error(`No check "${unknown[0]}". There are: ${Object.keys(checks).join(", ")}`);
  process.exit(1);
}

const wanted = Object.keys(checks).filter((name) => chosen.length === 0 || chosen.includes(name));
const outcomes = await Promise.all(wanted.filter((name) => name !== last).map(tryOut));
if (wanted.includes(last)) outcomes.push(await tryOut(last));

const failed = outcomes.filter((passed) => !passed).length;
console.log(`\n${outcomes.length - failed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;

async function tryOut(name) {
  const started = performance.now();
  const seconds = () => `${((performance.now() - started) / 1000).toFixed(1)} s`;
  try {
    const printed = await checks[name]();
    console.log(`passed  ${name} (${seconds()})${summary(printed)}`);
    return true;
  } catch (error) {
    console.log(`\nFAILED  ${name} (${seconds()})\n${error.printed ?? error.stack}\n`);
    return false;
  }
}

/** The number of tests that a runner reports, if it does. */
function summary(printed) {
  const line = /^\s*(?:Tests:?\s+.*passed.*|\d+ passed.*)$/m.exec(
    typeof printed === "string" ? strip(printed) : "",
  );
  return line ? `: ${line[0].trim().replace(/\s+/g, " ")}` : "";
}

function strip(text) {
  // eslint-disable-next-line no-control-regex
  return text.replace(/\x1b\[[\d;]*m/g, "");
}
