import { Hono } from "hono";

import { editions, environmentNames } from "#/platform/launch/contract";

import { jsonFor } from "./addresses";
import { type Ledger, readScriptedReply } from "./ledger";
import { loggedInPage } from "./loggedInPage";
import { loginRecord } from "./login";
import { moveRepairOn, repairsUnderWay } from "./myTools";
import type { World } from "./world";

/** What testers and tests can change on the servers behind the app. */
export function deskCalls(world: World, ledger: Ledger, reset: () => void): Hono {
  const desk = new Hono();

  desk.get("/requests", (c) => c.json(ledger.calls));

  desk.post("/replies", async (c) => {
    const reply = readScriptedReply(await readJson(c.req));
    if (typeof reply === "string") return c.json({ error: reply }, 400);
    ledger.script(reply);
    return c.json({ ok: true });
  });

  desk.post("/reset", (c) => {
    reset();
    return c.json({ ok: true });
  });

  desk.get("/data/:collection", (c) => {
    const name = c.req.param("collection");
    return isCollection(world, name)
      ? c.json(world[name])
      : c.json(unknownCollection(world, name), 404);
  });

  desk.put("/data/:collection", async (c) => {
    const name = c.req.param("collection");
    if (!isCollection(world, name)) return c.json(unknownCollection(world, name), 404);
    const records = await readJson(c.req);
    const wrong =
      name === "settings"
        ? wrongSettings(records)
        : wrongShape(records, Array.isArray(world[name]));
    if (wrong) return c.json({ error: wrong }, 400);
    Object.assign(world, { [name]: records });
    return c.json(world[name]);
  });

  desk.get("/repairs", (c) => c.json(repairsUnderWay(world)));

  desk.post("/repairs/:toolId/next", (c) => {
    moveRepairOn(world, c.req.param("toolId"));
    return c.json(repairsUnderWay(world));
  });

  // Lets people and tests skip the login pages.
  desk.get("/log-in/:member", (c) => {
    const key = c.req.param("member");
    const member = world.members.find((known) => known.key === key);
    return member
      ? c.html(loggedInPage(world, member, c.req.url))
      : c.text(unknownMember(world, key), 404);
  });

  // What the identity service's login page passes to the app.
  desk.post("/sign-in", async (c) => {
    const sent = await readJson(c.req);
    const key =
      typeof sent === "object" && sent !== null && "member" in sent ? sent.member : undefined;
    const member = world.members.find((known) => known.key === key);
    if (!member) return c.json({ error: unknownMember(world, String(key)) }, 404);
    const { consumer, security } = loginRecord(world, member);
    const login = { ...security, consumer };
    return c.body(jsonFor(c.req.url, login), 200, { "content-type": "application/json" });
  });

  return desk;
}

async function readJson(request: { json(): Promise<unknown> }): Promise<unknown> {
  try {
    return await request.json();
  } catch {
    // The checks below say what is expected instead.
    return undefined;
  }
}

function isCollection(world: World, name: string): name is keyof World {
  return Object.hasOwn(world, name);
}

const unknownCollection = (world: World, name: string) => ({
  error: `No collection "${name}". There are: ${Object.keys(world).join(", ")}`,
});

const unknownMember = ({ members }: World, key: string) =>
  `No member "${key}". There are: ${members.map((known) => known.key).join(", ")}`;

function wrongShape(records: unknown, needsList: boolean): string | undefined {
  if (needsList) return Array.isArray(records) ? undefined : "This collection is a list.";
  const isRecord = typeof records === "object" && records !== null && !Array.isArray(records);
  return isRecord ? undefined : "This collection is a record.";
}

function wrongSettings(sent: unknown): string | undefined {
  const { edition, env, simulatedTools = false } = (sent ?? {}) as Record<string, unknown>;
  if (!editions.some((known) => known === edition))
    return `"edition" must be one of: ${editions.join(", ")}`;
  if (!environmentNames.some((known) => known === env))
    return `"env" must be one of: ${environmentNames.join(", ")}`;
  if (typeof simulatedTools !== "boolean") return `"simulatedTools" must be true or false`;
  return undefined;
}
