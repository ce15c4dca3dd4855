import type { Phone } from "#/platform/standIn";

import { identityOriginFor } from "../backend/addresses";

async function ask(path: string, request?: RequestInit): Promise<Response> {
  const reply = await fetch(`${identityOriginFor(location.href)}/identity/cookies${path}`, {
    credentials: "include",
    ...request,
  });
  if (!reply.ok) throw new Error(`The identity service answered ${reply.status}.`);
  return reply;
}

/** The cookies of the identity service. No other page that the app frames has any, so the address doesn't matter. */
export const cookies: NonNullable<Phone["cookies"]> = {
  async set(_address, { name, value }) {
    await ask(`/${encodeURIComponent(name)}`, { method: "PUT", body: value });
  },
  async get() {
    const held = (await (await ask("")).json()) as Record<string, string>;
    return Object.fromEntries(
      Object.entries(held).map(([name, value]) => [name, { name, value, path: "/" }]),
    );
  },
  async clearAll() {
    await ask("", { method: "DELETE" });
  },
};
