// npm start: builds what has changed and serves the app with its stand-ins.
import { spawn } from "node:child_process";
import { join } from "node:path";

import { startOptions } from "./options.mjs";
import { buildWeb, checkNode, install, root, stop, webBuild } from "./prepare.mjs";

checkNode();
const options = startOptions();
await install();
await buildWeb();

const { startBackend } = await import("./backend.mjs");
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

function openBrowser(url) {
  const [command, ...args] = { darwin: ["open"], win32: ["cmd", "/c", "start"] }[
    process.platform
  ] ?? ["xdg-open"];
  // Where no browser can be opened, the printed address is enough.
  spawn(command, [...args, url], { stdio: "ignore", detached: true })
    .on("error", () => {})
    .unref();
}
