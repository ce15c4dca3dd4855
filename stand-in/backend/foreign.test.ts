import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { get } from "node:http";
import { networkInterfaces } from "node:os";

import { afterAll, beforeAll, expect, test, vi } from "vitest";

import { type Backend, PortTakenError, startBackend } from "./server";

let backend: Backend;
let dev: ChildProcess;
const ports = { "npm start": 0, "npm run dev": 0 };

beforeAll(async () => {
  backend = await startBackend();
  ports["npm start"] = backend.port;
  const port = await freePort(10_000 + (process.pid % 20_000));
  ports["npm run dev"] = port;
  dev = spawn(process.execPath, ["scripts/devServer.mjs", "--port", String(port)], {
    // Expo doesn't start under the name of a test, and would first download a debugger for phones.
    env: { ...process.env, NODE_ENV: "development", EXPO_UNSTABLE_HEADLESS: "1" },
    stdio: "ignore",
  });
  await vi.waitUntil(async () => (await ask("npm run dev", "/status")) === 200, 100_000);
}, 120_000);

afterAll(async () => {
  await backend.close();
  if (dev.kill()) await once(dev, "exit");
});

/** Not one of those that the system hands out: somebody else could get it while the server starts. */
async function freePort(port: number): Promise<number> {
  try {
    const holder = await startBackend({ port });
    await holder.close();
    return port;
  } catch (error) {
    if (error instanceof PortTakenError) return freePort(port + 1);
    throw error;
  }
}

/** The status of the answer, if there is one. "PORT" in a header stands for the server's own. */
const ask = (
  command: keyof typeof ports,
  path: string,
  headers: Record<string, string> = {},
  host = "127.0.0.1",
) =>
  new Promise<number | undefined>((resolve) => {
    const port = ports[command];
    const sent = JSON.stringify(headers).replaceAll("PORT", String(port));
    get({ host, port, path, headers: JSON.parse(sent) as typeof headers, agent: false })
      .on("response", (answer) => {
        answer.destroy();
        resolve(answer.statusCode);
      })
      .on("upgrade", (answer, socket) => {
        socket.destroy();
        resolve(answer.statusCode);
      })
      .on("error", () => resolve(undefined));
  });

const desk = "/desk/data/members";
const repairForm = "/identity/e-repair/trlo/en/tools/prefill-1";
const script = { "sec-fetch-dest": "script", "sec-fetch-site": "cross-site" };

for (const command of ["npm start", "npm run dev"] as const) {
  test.each([
    ["a phone or command line", desk, {}, 200],
    ["the app", desk, { origin: "http://127.0.0.1:PORT" }, 200],
    ["the identity pages", desk, { host: "localhost:PORT", origin: "http://localhost:PORT" }, 200],
    ["the one for the other", desk, { origin: "http://localhost:PORT" }, 200],
    ["the page around the repair form", repairForm, { origin: "null" }, 200],
    ["the same on a phone", repairForm, { origin: "file://" }, 200],
    ["the form's script", "/identity/e-repair/trlo/en/index.js", script, 200],
    ["a website", desk, { origin: "http://evil.example" }, 403],
    ["a website whose name leads here", desk, { host: "evil.example:PORT" }, 403],
    ["another server's page on this computer", desk, { origin: "http://localhost:1" }, 403],
    ["a website's sandboxed frame", desk, { origin: "null" }, 403],
    ["a website that loads code", "/app/", script, 403],
  ])(`${command} is asked by %s`, async (_who, path, headers, status) => {
    expect(await ask(command, path, headers)).toBe(status);
  });

  test(`${command} listens on this computer only`, async () => {
    const outside = Object.values(networkInterfaces())
      .flatMap((addresses) => addresses ?? [])
      .filter(({ internal, family }) => !internal && family === "IPv4");
    for (const { address } of outside)
      expect(await ask(command, desk, { host: "127.0.0.1:PORT" }, address)).toBeUndefined();
  });
}

test("a proxy that adds encryption is known by the app's setting", async () => {
  const asked = () => ask("npm start", desk, { host: "a.example", origin: "https://a.example" });
  expect(await asked()).toBe(403);
  vi.stubEnv("EXPO_PUBLIC_BACKEND", "https://a.example");
  expect(await asked()).toBe(200);
  vi.unstubAllEnvs();
});

test.each([
  ["the app", "127.0.0.1", 101],
  ["a website", "evil.example", undefined],
])("the web sockets of npm run dev are opened by %s", async (_who, host, status) => {
  const upgrade = {
    connection: "Upgrade",
    upgrade: "websocket",
    "sec-websocket-version": "13",
    "sec-websocket-key": "dGhlIHNhbXBsZSBub25jZQ==",
  };
  for (const path of ["/hot", "/message", "/events"])
    expect(await ask("npm run dev", path, { ...upgrade, origin: `http://${host}:PORT` })).toBe(
      status,
    );
});

test("npm run dev has the stand-ins' pictures, and the code in the folder `app`", async () => {
  for (const path of [
    "/pictures/mini-program.png",
    "/app/navigation/stackRules.bundle?platform=web&dev=true&modulesOnly=true&runModule=false",
  ])
    expect(await ask("npm run dev", path)).toBe(200);
});
