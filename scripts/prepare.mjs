// Installs and builds what the app needs before it can be served or tested. Uses only Node's own modules, since it runs
// before anything is installed.
import { spawn } from "node:child_process";
import { existsSync, mkdirSync, readdirSync, renameSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));
export const webBuild = join(root, "dist/web");

/** Ends the command with a readable message instead of a stack trace. */
export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

export function checkNode() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Tradeloom needs Node 20.19 or newer; this is ${process.versions.node}.`);
  }
}

/** Runs a command to its end. With `quiet` its output is shown only if it fails. */
export function run(command, args, { quiet = false, env = {}, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", ...env },
      stdio: ["ignore", quiet ? "pipe" : "inherit", quiet ? "pipe" : "inherit"],
      shell: process.platform === "win32",
    });
    let printed = "";
    child.stdout?.on("data", (text) => (printed += text));
    child.stderr?.on("data", (text) => (printed += text));
    child.on("error", reject);
    child.on("exit", (code) => {
      if (code === 0) resolve(printed);
      else reject(Object.assign(new Error(`${command} ${args.join(" ")} failed`), { printed }));
    });
  });
}

const changed = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

export async function install() {
  const installed = changed(join(root, "node_modules/.package-lock.json"));
  // Packages are patched only while they are installed.
  const wanted = ["package-lock.json", "patches"].map((name) => newest(join(root, name)));
  if (Math.max(...wanted) <= installed) return;
  console.log("Installing packages (once, about half a minute) ...");
  await run("npm", ["ci", "--no-progress"], { quiet: true }).catch((error) =>
    stop(`The packages could not be installed:\n${error.printed ?? error.message}`),
  );
}

const sources = [
  "app",
  "assets",
  "common",
  "connectivity-module",
  "foundation",
  "i18n",
  "pages",
  "platform",
  "public",
  "stand-in/backend/addresses.ts",
  "stand-in/desk",
  "stand-in/tools",
  "app.json",
  "babel.config.js",
  "index.web.ts",
  "metro.config.js",
  "package-lock.json",
];

function newest(path) {
  const stats = statSync(path, { throwIfNoEntry: false });
  if (!stats) return 0;
  if (!stats.isDirectory()) return stats.mtimeMs;
  return readdirSync(path).reduce(
    (latest, name) => Math.max(latest, newest(join(path, name))),
    stats.mtimeMs,
  );
}

const stamp = join(webBuild, ".built");
const isBuilt = () => sources.every((source) => newest(join(root, source)) <= changed(stamp));

/** Builds the browser's app when a source is newer than the last build. */
export async function buildWeb() {
  if (isBuilt()) return;
  console.log("Building the app ...");
  const { copyPublicFiles } = await import("./publicFiles.mjs");
  await copyPublicFiles();
  // Edits made during the build belong to the next one, but the copies to this one. A `Date` would be older than the last
  // copy, since it has no fractions of a millisecond.
  const started = join(root, "dist/started");
  mkdirSync(dirname(started), { recursive: true });
  writeFileSync(started, "");
  await run("npx", ["expo", "export", "--platform", "web", "--output-dir", webBuild], {
    quiet: true,
  }).catch((error) => stop(`The app could not be built:\n${error.printed ?? error.message}`));
  renameSync(started, stamp);
}
