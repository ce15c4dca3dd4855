import { setTimeout as wait } from "node:timers/promises";

import { type Context, Hono } from "hono";

import { identityOriginFor, jsonFor } from "./addresses";
import { availabilityService } from "./availability";
import { campaignService } from "./campaigns";
import { catalogueService } from "./catalogue";
import { countryService } from "./countries";
import { couponService } from "./coupons";
import { fullService } from "./fullService";
import { giftService } from "./gifts";
import { failurePage } from "./identity/layout";
import type { Ledger, RecordedCall } from "./ledger";
import { loginService } from "./login";
import { memberService } from "./member";
import { messageService } from "./messages";
import { myToolsService } from "./myTools";
import { pointsService } from "./points";
import { productService } from "./products";
import { referralService } from "./referral";
import { registrationService } from "./registration";
import { reviewService } from "./reviews";
import {
  type Call,
  field,
  list,
  NotLoggedInError,
  refused,
  type Reply,
  type Service,
  text,
} from "./service";
import { shippingAddressService } from "./shippingAddresses";
import { surveyService } from "./surveys";
import { termsService } from "./terms";
import { memberOfToken } from "./tokens";
import { toolsCloudService } from "./toolsCloud";
import { toolsForYouService } from "./toolsForYou";
import { uploadService } from "./uploads";
import { videosPage } from "./videos";
import { walletService } from "./wallet";
import type { World } from "./world";

const loyaltyServices: readonly Service[] = [
  loginService,
  memberService,
  termsService,
  countryService,
  availabilityService,
  messageService,
  surveyService,
  referralService,
  // First, since its "product/info/manual" must match before the products' "product/info/:baretoolNum".
  registrationService,
  productService,
  uploadService,
  fullService,
  myToolsService,
  pointsService,
  giftService,
  shippingAddressService,
  campaignService,
  couponService,
  walletService,
  catalogueService,
  reviewService,
  toolsForYouService,
];

const notLoggedIn = refused(401, "COM0001");

interface Variables {
  mustFail: boolean;
  messages: Call["messages"];
}

/** Routes the app's calls to their services, records them, and returns scripted replies where there are any. */
export function appCalls(world: World, ledger: Ledger) {
  const calls = new Hono<{ Variables: Variables }>();

  for (const root of ["/api/*", "/iot/*"])
    calls.use(root, async (c, next) => {
      const { method, path } = c.req;
      const { calls: known } = ledger;
      const body = readBody(await c.req.text());
      // A call that began before a reset belongs to a page that is gone: it must neither take a reply that was scripted
      // since, nor change the new records.
      if (known !== ledger.calls) return c.text("The servers were reset during this call.", 503);
      const call: RecordedCall = {
        method,
        path,
        query: c.req.query(),
        headers: c.req.header(),
        body,
        status: 0,
      };
      known.push(call);
      const scripted = ledger.take(method, path);
      if (scripted && "body" in scripted) {
        c.res = respond(c.req.url, { status: scripted.status ?? 200, body: scripted.body });
      } else {
        c.set("mustFail", (scripted?.status ?? 200) >= 400);
        c.set("messages", scripted?.messages ?? []);
        await next();
        if (scripted?.status)
          c.res = new Response(c.res.body, { status: scripted.status, headers: c.res.headers });
      }
      if (scripted) await wait(scripted.delayMs);
      call.status = c.res.status;
      if (!c.res.ok) call.reason = await reasonIn(c.res.clone());
      return undefined;
    });

  // Pages can be made to fail as well, but only calls are recorded.
  for (const root of ["/identity/*", "/site/*"])
    calls.use(root, async (c, next) => {
      const scripted = ledger.take(c.req.method, c.req.path);
      if (scripted) await wait(scripted.delayMs);
      const status = scripted?.status ?? 200;
      if (status < 400) return next();
      c.res = new Response(String(await failurePage(status)), {
        status,
        headers: { "content-type": "text/html; charset=utf-8" },
      });
      return undefined;
    });

  calls.get("/api/user-service/video", (c) => {
    const [gtin = "", language = ""] = new URL(c.req.url).search.slice(1).split("&");
    return c.html(c.get("mustFail") ? failurePage(500) : videosPage(world, gtin, language));
  });

  const routes = [
    ...loyaltyServices.map((service) => ({ root: "/api", service })),
    { root: "/iot/:place", service: toolsCloudService },
  ].flatMap(({ root, service }) =>
    Object.entries(service).map(([route, answer]) => ({ root, route, answer })),
  );
  for (const { root, route, answer } of routes) {
    const [method = "", path = ""] = route.split(" ");
    calls.on(method, `${root}${path}`, async (c) => {
      const call = readCall(c, world, readBody(await c.req.text()), c.get("messages"));
      const isForged = c.req.header("authorization") !== undefined && !call.visitor;
      // A call that is to fail must leave no changes behind, or the next try would find the work done.
      const before = c.get("mustFail") && structuredClone(world);
      const reply = isForged ? notLoggedIn : answerOrRefuse(answer, call);
      if (before) Object.assign(world, before);
      return respond(c.req.url, reply);
    });
  }
  return calls;
}

function answerOrRefuse(answer: (call: Call) => Reply, call: Call): Reply {
  try {
    return answer(call);
  } catch (error) {
    if (error instanceof NotLoggedInError) return notLoggedIn;
    throw error;
  }
}

function readCall(c: Context, world: World, body: unknown, messages: Call["messages"]): Call {
  const token = c.req.header("authorization")?.replace(/^Bearer /, "");
  const visitor = token === undefined ? undefined : memberOfToken(world, token, "access");
  return {
    world,
    path: c.req.param(),
    query: c.req.query(),
    queries: (name) => c.req.queries(name) ?? [],
    headers: c.req.header(),
    body,
    messages,
    visitor,
    get member() {
      if (!visitor) throw new NotLoggedInError();
      return visitor;
    },
    identityOrigin: identityOriginFor(c.req.url),
  };
}

/** The reason that a refusal states, for the list of requests. */
async function reasonIn(reply: Response): Promise<string | undefined> {
  const [message] = list(field(readBody(await reply.text()), "messageList"));
  return text(message, "content") || undefined;
}

function readBody(sent: string): unknown {
  if (sent === "") return null;
  try {
    return JSON.parse(sent) as unknown;
  } catch {
    // The list of requests shows a body that is not JSON as it came.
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
