import type { AddressInfo } from "node:net";
import { join } from "node:path";

import { createAdaptorServer } from "@hono/node-server";
import { Hono } from "hono";

import { appCalls } from "./calls";
import { deskCalls } from "./desk";
import { fileBelow, textBelow } from "./files";
import { isForeign } from "./foreign";
import { identityPages } from "./identity/pages";
import { Ledger } from "./ledger";
import { repairForm } from "./repairForm/routes";
import { site } from "./site";
import { serveUploads } from "./uploads";
import { type Seed, type Settings, type World, seededWorld } from "./world";

export interface BackendOptions {
  /** By default, or with 0, a free one. */
  port?: number;
  /** The folder of the built browser app, which is served below /app/. */
  webRoot?: string;
  /** The folder of the desk page, which is served from /. */
  deskRoot?: string;
  edition?: Settings["edition"];
  env?: Settings["env"];
  simulatedTools?: boolean;
  /** Replaces the usual records, collection by collection. */
  seed?: Seed;
}

export interface Backend {
  url: string;
  port: number;
  /** The current records, for tests that run in the same process. */
  world: World;
  close(): Promise<void>;
  /** Back to the seed, without recorded requests and scripted replies. */
  reset(): void;
}

export class PortTakenError extends Error {
  constructor(readonly port: number) {
    super(`Port ${port} is in use by another program.`);
    this.name = "PortTakenError";
  }
}

/** Starts stand-ins for every server that the app uses, reachable from this computer only, and not from websites. */
export async function startBackend(options: BackendOptions = {}): Promise<Backend> {
  const { edition = "china", env = "prod", simulatedTools = false } = options;
  const freshWorld = () => seededWorld({ edition, env, simulatedTools }, options.seed);
  const world = freshWorld();
  const ledger = new Ledger();
  const reset = () => {
    Object.assign(world, freshWorld());
    ledger.clear();
  };

  const app = new Hono();
  app.use(async (c, next) =>
    isForeign(c.req.path, c.req.header())
      ? c.text("This server answers only the app and its own pages.", 403)
      : next(),
  );
  app.route("/", appCalls(world, ledger));
  app.route("/identity/e-repair/trlo", repairForm(world));
  app.route("/identity", identityPages(world));
  app.route("/", site(world));
  serveUploads(app, world);
  servePictures(app);
  app.route("/desk", deskCalls(world, ledger, reset));
  if (options.webRoot) serveApp(app, options.webRoot, world);
  if (options.deskRoot) serveDesk(app, options.deskRoot);
  // Browsers request it on their own.
  app.get("/favicon.ico", (c) => c.body(null, 204));
  app.notFound((c) => {
    const missed = `Nothing here answers ${c.req.method} ${c.req.path}`;
    console.warn(missed);
    return c.json({ error: missed }, 404);
  });
  app.onError((error, c) => {
    const failed = `${c.req.method} ${c.req.path} failed: ${error.message}`;
    console.error(failed, error.stack);
    return c.json({ error: failed }, 500);
  });

  const { port, close } = await listen(app, options.port ?? 0);
  return { url: `http://127.0.0.1:${port}`, port, world, close, reset };
}

/** Serves the app's own pictures of the tools, to which the records refer. */
function servePictures(app: Hono) {
  const own = join(__dirname, "pictures");
  const ofTheApp = join(__dirname, "../../assets/images");
  app.get("/pictures/*", async (c) => {
    const path = c.req.path.slice("/pictures/".length);
    return (await fileBelow(own, path)) ?? (await fileBelow(ofTheApp, path)) ?? c.notFound();
  });
}

function serveApp(app: Hono, webRoot: string, world: World) {
  app.get("/app", (c) => c.redirect("/app/"));
  app.get("/app/*", async (c) => {
    const path = c.req.path.slice("/app/".length);
    const isPage = path === "" || path === "index.html" || !/\.\w+$/.test(path);
    if (!isPage) return (await fileBelow(webRoot, path)) ?? c.notFound();
    const page = await textBelow(webRoot, "index.html");
    if (page === undefined) {
      console.warn(`The browser app is not built: there is no ${webRoot}/index.html`);
      return c.text("The browser app is not built yet.", 404);
    }
    // Written into the page at request time, so that one build works with all settings.
    const choice = `<script>window.tradeloom = ${JSON.stringify(world.settings)}</script>`;
    const firstScript = page.search(/<script|<\/head>/i);
    return c.html(page.slice(0, firstScript) + choice + page.slice(firstScript), 200, {
      "cache-control": "no-store",
    });
  });
}

function serveDesk(app: Hono, deskRoot: string) {
  app.get("/*", async (c, next) => {
    // During development the app is at the root, and the desk below /desk/.
    const path = c.req.path.replace(/^\/(desk\/)?/, "") || "index.html";
    return (await fileBelow(deskRoot, path)) ?? next();
  });
}

/**
 * Listens on both loopback addresses: the identity pages are reached as "localhost", which means either of them,
 * depending on the machine.
 */
async function listen(app: Hono, wantedPort: number) {
  const first = createAdaptorServer({ fetch: app.fetch });
  const port = await bind(first, "127.0.0.1", wantedPort);
  const servers = [first];
  const second = createAdaptorServer({ fetch: app.fetch });
  try {
    await bind(second, "::1", port);
    servers.push(second);
  } catch (error) {
    if (error instanceof PortTakenError) {
      await end(first);
      // The system only checked that the port is free on the first address.
      if (wantedPort === 0) return listen(app, 0);
      throw error;
    }
    // On a machine without IPv6 "localhost" is always the first address.
  }
  return {
    port,
    close: async () => {
      await Promise.all(servers.map(end));
    },
  };
}

type Server = ReturnType<typeof createAdaptorServer>;

function bind(server: Server, host: string, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once("error", (error: NodeJS.ErrnoException) => {
      reject(error.code === "EADDRINUSE" ? new PortTakenError(port) : error);
    });
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port));
  });
}

function end(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    // Browsers keep connections open for further requests, which would delay the end.
    if ("closeAllConnections" in server) server.closeAllConnections();
  });
}
