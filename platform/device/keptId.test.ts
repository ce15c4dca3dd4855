import { expect, test, vi } from "vitest";

const chain = vi.hoisted(() => new Map<string, string>());
vi.mock("expo-secure-store", () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  getItem: (key: string) => chain.get(key) ?? null,
  setItem: (key: string, value: string) => void chain.set(key, value),
}));

/** A fresh start of the app. */
async function start() {
  vi.resetModules();
  return (await import("./keptId.ios")).uniqueId;
}

test("the phone's id survives a reinstallation of the app", async () => {
  const id = (await start())();
  expect(id).toMatch(/^[\da-f-]{36}$/);
  expect((await start())()).toBe(id);
});
