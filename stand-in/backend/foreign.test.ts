import http, { get, type IncomingHttpHeaders } from "node:http";
import { createRequire } from "node:module";
import { type AddressInfo, connect } from "node:net";
import { networkInterfaces } from "node:os";

import { afterAll, beforeAll, expect, test, vi } from "vitest";

import { isForeign } from "./foreign";
import { type Backend, startBackend } from "./server";

const desk = "/desk/data/members";
const repairForm = "/identity/e-repair/trlo/en/tools/prefill-1";
const script = { "sec-fetch-dest": "script", "sec-fetch-site": "cross-site" };

test.each<[string, string, IncomingHttpHeaders, boolean]>([
  ["a phone or command line", desk, {}, false],
  ["the app", desk, { origin: "http://127.0.0.1:4600" }, false],
  ["the identity pages", desk, { host: "localhost:4600", origin: "http://localhost:4600" }, false],
  ["the one for the other", desk, { origin: "http://localhost:4600" }, false],
  ["the page around the repair form", repairForm, { origin: "null" }, false],
  ["the same on a phone", repairForm, { origin: "file://" }, false],
  ["the form's script", "/identity/e-repair/trlo/en/index.js", script, false],
  ["a website", desk, { origin: "http://evil.example" }, true],
  ["a website whose name leads here", desk, { host: "evil.example:4600" }, true],
  ["another server's page on this computer", desk, { origin: "http://localhost:1" }, true],
  ["a website's sandboxed frame", desk, { origin: "null" }, true],
  ["a website that loads code", "/app/", script, true],
])("%s is foreign or not", (_who, path, headers, foreign) => {
  expect(isForeign(path, { host: "127.0.0.1:4600", ...headers })).toBe(foreign);
});

test("a proxy that adds encryption is known by the app's setting", () => {
  const asks = () => isForeign(desk, { host: "a.example", origin: "https://a.example" });
  expect(asks()).toBe(true);
  vi.stubEnv("EXPO_PUBLIC_BACKEND", "https://a.example");
  expect(asks()).toBe(false);
  vi.unstubAllEnvs();
});

let backend: Backend;
let dev: http.Server;
const ports = { "npm start": 0, "npm run dev": 0 };

beforeAll(async () => {
  backend = await startBackend();
  ports["npm start"] = backend.port;
  const { createServer } = http;
  vi.stubEnv("STAND_IN_PORT", String(backend.port));
  // It wraps each server that Metro then creates.
  createRequire(import.meta.url)("../../metro.config.js");
  dev = http.createServer((_request, response) => response.end("The app's code"));
  Object.assign(http, { createServer });
  vi.unstubAllEnvs();
  dev.on("upgrade", (_request, socket) => socket.end("HTTP/1.1 101 Switching Protocols\r\n\r\n"));
  await new Promise<void>((resolve) => dev.listen(0, "127.0.0.1", resolve));
  ports["npm run dev"] = (dev.address() as AddressInfo).port;
});

afterAll(async () => {
  dev.close();
  await backend.close();
});

/** The status of the answer, if there is one. */
const ask = (port: number, headers: Record<string, string>, host = "127.0.0.1") =>
  new Promise<number | undefined>((resolve) => {
    get({ host, port, path: desk, headers, agent: false })
      .on("response", (answer) => {
        answer.destroy();
        resolve(answer.statusCode);
      })
      .on("error", () => resolve(undefined));
  });

test.each(["npm start", "npm run dev"] as const)(
  "%s answers the app and no website",
  async (command) => {
    const port = ports[command];
    expect(await ask(port, { origin: `http://127.0.0.1:${port}` })).toBe(200);
    expect(await ask(port, { origin: "http://evil.example" })).toBe(403);
  },
);

test.each([
  ["the app", "127.0.0.1", "HTTP/1.1 101"],
  ["a website", "evil.example", ""],
])("a web socket of npm run dev is asked for by %s", async (_who, name, answer) => {
  const port = ports["npm run dev"];
  const socket = connect(port, "127.0.0.1");
  socket.write(
    `GET /hot HTTP/1.1\r\nHost: 127.0.0.1:${port}\r\nOrigin: http://${name}:${port}\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n`,
  );
  let heard = "";
  for await (const part of socket) heard += String(part);
  expect(heard.slice(0, 12)).toBe(answer);
});

test("npm start listens on this computer only", async () => {
  const outside = Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ internal, family }) => !internal && family === "IPv4");
  for (const { address } of outside)
    expect(await ask(backend.port, { host: "127.0.0.1" }, address)).toBeUndefined();
});
