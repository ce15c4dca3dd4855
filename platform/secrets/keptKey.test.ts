import { expect, test, vi } from "vitest";

/** An iPhone's keychain, which survives the app. */
const keys = vi.hoisted(() => new Map<string, string>());
vi.mock("expo-secure-store", () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  getItemAsync: async (name: string) => keys.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void keys.set(name, value),
}));

async function install() {
  vi.resetModules();
  return (await import("./index.native")).secrets;
}

test("a new installation goes on with the key of the last one", async () => {
  const sealed = await (await install()).seal("token");
  expect(await (await install()).open(sealed)).toBe("token");
  expect(keys.size).toBe(1);
});
