import type { Page, Request } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

/** The phone's own, whoever uses the app: what it is, what its owner has allowed, the tools around it. */
const ofThePhone = [
  "ToolsForYou-Popup-Info",
  "connectivity.tracking",
  "deviceId",
  "permissionReasonPopup",
  "phoneSettings",
  "toolsNearby",
];
/** Nobody reads them, or only for the moment. */
const meaningless = ["ciamLink", "homepageRoutePath", "recieveNotification", "selectCountry"];

/** The stored texts by key, also those that the app has encrypted. */
const storedTexts = (app: Page): Promise<Record<string, unknown>> =>
  app.evaluate(async () => {
    const key = await new Promise<CryptoKey>((resolve) => {
      const opening = indexedDB.open("keyval-store");
      opening.onsuccess = () => {
        const store = opening.result.transaction("keyval").objectStore("keyval");
        const reading = store.get("sealKey");
        reading.onsuccess = () => resolve(reading.result as CryptoKey);
      };
    });
    const open = async (text: string): Promise<unknown> => {
      const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
      const algorithm = { name: "AES-GCM", iv: bytes.slice(0, 12) };
      const opened = await crypto.subtle.decrypt(algorithm, key, bytes.slice(12));
      return JSON.parse(new TextDecoder().decode(opened));
    };
    const read = async (text: string): Promise<unknown> => {
      try {
        const record = JSON.parse(text) as { sealed?: string } | string | null;
        if (typeof record !== "object" || !record?.sealed) return record;
        return { ...record, sealed: await open(record.sealed) };
      } catch {
        return open(text).catch(() => text);
      }
    };
    const entries = Object.entries(localStorage) as [string, string][];
    return Object.fromEntries(
      await Promise.all(entries.map(async ([name, text]) => [name, await read(text)] as const)),
    );
  });

const ownerOf = (token: string) =>
  (JSON.parse(Buffer.from(token.split(".")[1]!, "base64url").toString()) as { sub: string }).sub;

/** Leaves out in what two visits always differ: times, random ids and tokens. */
function comparable(name: string, value: unknown): unknown {
  // The features that a country has switched off for a type of members.
  if ([...ofThePhone, ...meaningless].includes(name) || name.startsWith("disabledFeatures"))
    return undefined;
  if (typeof value === "number" && value > 1e12) return "a time";
  if (typeof value !== "string") return value;
  return value
    .replace(/[\w-]+\.[\w-]+\.[\w-]{43}/g, (token) => `token of ${ownerOf(token)}`)
    .replace(/[\da-f]{8}-[\da-f-]{27}/g, "an id")
    .replace(/\d{4}-\d\d-\d\dT[\d:.]+Z/g, "a time");
}

/** What the phone holds of its members, and what it shows. */
export async function phoneState(app: Page, { world }: Backend) {
  const cookies = await app.context().cookies();
  const stored = await storedTexts(app);
  const { login } = stored["root"] as { login: { fcmToken: string } };
  const { topics = [] } = stored["phoneSettings"] as { topics?: string[] };
  const state = {
    cookies: cookies.map(({ name, value }) => `${name}=${decodeURIComponent(value)}`),
    stored,
    /** Whose personal messages the back end sends here. */
    receivers: world.members.flatMap(({ key, pushToken }) =>
      pushToken && pushToken === login.fcmToken ? [key] : [],
    ),
    topics: topics.toSorted(),
    screen: await app.locator("body").ariaSnapshot(),
  };
  return JSON.parse(JSON.stringify(state, comparable)) as typeof state;
}

/**
 * Notes which calls the app makes from now on, until the returned function is called. That tells which of them name a
 * member or carry one of the member's tokens. The back end's own list would have those, too, that were on their way.
 */
export function noteCallsAbout(app: Page, { world }: Backend, key: string) {
  const { consumer } = world.members.find((member) => member.key === key)!;
  const { id, openId, name, email, cellphone } = consumer;
  const names = new RegExp(`\\b(${[id, openId, name, email, cellphone].join("|")})\\b`);
  const calls: string[] = [];
  const note = (request: Request) => {
    const { pathname, search } = new URL(request.url());
    if (!/^\/(api|iot)\//.test(pathname)) return;
    const asked = decodeURIComponent(pathname + search);
    const told = [asked, request.headers()["authorization"], request.postData()];
    if (names.test(JSON.stringify(told, comparable))) calls.push(`${request.method()} ${asked}`);
  };
  app.on("request", note);
  return () => {
    app.off("request", note);
    return calls;
  };
}
