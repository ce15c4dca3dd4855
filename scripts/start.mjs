// npm start: builds what has changed and serves the app with its stand-ins.
import { spawn } from "node:child_process";
import { join } from "node:path";
import { parseArgs } from "node:util";

import { buildWeb, checkNode, install, root, stop, webBuild } from "./prepare.mjs";

checkNode();
const options = startOptions();
await install();
await buildWeb();

const { require: load } = await import("tsx/cjs/api");
const { startBackend } = load("../stand-in/backend/server.ts", import.meta.url);
const server = await startBackend({
  ...options,
  webRoot: webBuild,
  deskRoot: join(root, "stand-in/desk/page"),
}).catch((error) =>
  stop(
    error?.name === "PortTakenError"
      ? `Port ${options.port} is taken. Choose another one: npm start -- --port ${options.port + 1}`
      : `The server could not start: ${error?.message ?? error}`,
  ),
);

const address = `http://127.0.0.1:${server.port}/`;
console.log(`Tradeloom: ${address}`);
if (options.open) openBrowser(address);

for (const signal of ["SIGINT", "SIGTERM"]) {
  process.on(signal, () => void server.close().then(() => process.exit(0)));
}

function startOptions() {
  const choices = { edition: ["china", "global"], env: ["prod", "uat", "dev", "local"] };
  let values;
  try {
    ({ values } = parseArgs({
      options: {
        port: { type: "string", default: "4600" },
        "no-open": { type: "boolean", default: false },
        edition: { type: "string", default: "china" },
        env: { type: "string", default: "prod" },
      },
    }));
  } catch (error) {
    stop(error.message);
  }
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    stop(`"${values.port}" is no port number.`);
  for (const [name, allowed] of Object.entries(choices)) {
    if (!allowed.includes(values[name])) stop(`--${name} is one of: ${allowed.join(", ")}`);
  }
  return { port, open: !values["no-open"], edition: values.edition, env: values.env };
}

function openBrowser(url) {
  const [command, ...args] = { darwin: ["open"], win32: ["cmd", "/c", "start"] }[
    process.platform
  ] ?? ["xdg-open"];
  // Without a browser to open, the printed address is enough.
  spawn(command, [...args, url], { stdio: "ignore", detached: true })
    .on("error", () => {})
    .unref();
}
