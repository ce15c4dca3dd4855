import { beforeEach, expect, test, vi } from "vitest";

const chain = vi.hoisted(() => ({
  isShut: false,
  items: new Map<string, string>(),
}));
vi.mock("expo-secure-store", () => {
  const open = () => {
    if (chain.isShut) throw new Error("User interaction is not allowed.");
    return chain.items;
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItem: (key: string) => open().get(key) ?? null,
    setItem: (key: string, value: string) => void open().set(key, value),
  };
});

/** A fresh start of the app. */
async function start() {
  vi.resetModules();
  return (await import("./keptId.ios")).uniqueId;
}

beforeEach(() => {
  chain.isShut = false;
  chain.items.clear();
});

test("the phone's id survives a reinstallation of the app", async () => {
  const id = (await start())();
  expect(id).toMatch(/^[\da-f-]{36}$/);
  expect((await start())()).toBe(id);
});

test("a start before the phone is unlocked neither changes the id nor makes one each time", async () => {
  const id = (await start())();
  chain.isShut = true;
  const uniqueId = await start();
  expect(uniqueId()).toBe(uniqueId());
  chain.isShut = false;
  expect(uniqueId()).toBe(id);
});
