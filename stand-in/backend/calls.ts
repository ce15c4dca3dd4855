import type { Context, Hono } from "hono";
import { setTimeout as wait } from "node:timers/promises";
import type { Ledger, ScriptedReply } from "./ledger";
import { identityOriginFor, jsonFor } from "./addresses";
import { campaignService } from "./campaign";
import { failurePage } from "./identity/layout";
import { fullService } from "./fullService";
import { masterdataService } from "./masterdata";
import { oauthService } from "./oauth";
import { productService } from "./product";
import { reportService } from "./report";
import { type Call, NotLoggedInError, type Reply, type Service, refused } from "./service";
import { surveyService } from "./survey";
import { userService } from "./user";
import { memberOfToken } from "./tokens";
import type { World } from "./world";

const notLoggedIn = refused(401, "COM0001");

const services: readonly Service[] = [
  oauthService,
  userService,
  reportService,
  campaignService,
  productService,
  masterdataService,
  surveyService,
  fullService,
];

/** Routes the app's calls to their services, writes them down and puts scripted replies in their place. */
export function answerCalls(app: Hono, world: World, ledger: Ledger): void {
  const scripts = new WeakMap<Request, ScriptedReply>();

  for (const root of ["/api/*", "/iot/*"])
    app.use(root, async (c, next) => {
      const path = c.req.path;
      const call = {
        method: c.req.method,
        path,
        query: c.req.query(),
        headers: c.req.header(),
        body: readBody(await c.req.text()),
        status: 0,
      };
      ledger.calls.push(call);
      const scripted = ledger.take(c.req.method, path);
      if (scripted && "body" in scripted) {
        c.res = respond(c.req.url, { status: scripted.status ?? 200, body: scripted.body });
      } else {
        if (scripted) scripts.set(c.req.raw, scripted);
        await next();
      }
      if (scripted) await wait(scripted.delayMs);
      call.status = c.res.status;
    });

  // A page can be made to fail as well, but only calls are written down.
  app.use("/identity/*", async (c, next) => {
    const scripted = ledger.take(c.req.method, c.req.path);
    if (scripted) await wait(scripted.delayMs);
    const status = scripted?.status ?? 200;
    if (status < 400) return next();
    return new Response(String(await failurePage(status)), {
      status,
      headers: { "content-type": "text/html; charset=utf-8" },
    });
  });

  for (const [route, answer] of services.flatMap((service) => Object.entries(service))) {
    const [method = "", path = ""] = route.split(" ");
    app.on(method, `/api${path}`, async (c) => {
      const call = readCall(c, world, readBody(await c.req.text()));
      if (c.req.header("authorization") && !call.visitor) return respond(c.req.url, notLoggedIn);
      const status = scripts.get(c.req.raw)?.status;
      if (status === undefined || status < 300) {
        const reply = answerOrRefuse(answer, call);
        return respond(c.req.url, { ...reply, status: status ?? reply.status });
      }
      // A call that is to fail must not leave its traces, or the next try would find the work done.
      const before = structuredClone(world);
      const { body } = answerOrRefuse(answer, call);
      Object.assign(world, before);
      return respond(c.req.url, { status, body });
    });
  }
}

function answerOrRefuse(answer: (call: Call) => Reply, call: Call): Reply {
  try {
    return answer(call);
  } catch (error) {
    if (error instanceof NotLoggedInError) return notLoggedIn;
    throw error;
  }
}

function readCall(c: Context, world: World, body: unknown): Call {
  const token = c.req.header("authorization")?.replace(/^Bearer /, "");
  const visitor = token === undefined ? undefined : memberOfToken(world, token, "access");
  return {
    world,
    path: c.req.param(),
    query: c.req.query(),
    headers: c.req.header(),
    body,
    visitor,
    get member() {
      if (!visitor) throw new NotLoggedInError();
      return visitor;
    },
    identityOrigin: identityOriginFor(c.req.url),
  };
}

function readBody(sent: string): unknown {
  if (sent === "") return null;
  try {
    return JSON.parse(sent) as unknown;
  } catch {
    // The list of requests shows such a body as it came.
    return sent;
  }
}

function respond(url: string, { status, body, location }: Reply): Response {
  if (location !== undefined) return new Response(null, { status, headers: { location } });
  if (body instanceof Uint8Array)
    return new Response(new Uint8Array(body), { status, headers: { "content-type": "image/png" } });
  if (body === undefined || body === "" || status === 204) return new Response(null, { status });
  return new Response(jsonFor(url, body), {
    status,
    headers: { "content-type": "application/json" },
  });
}
