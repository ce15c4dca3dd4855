import { expect, test, vi } from "vitest";

import { cookies } from "./index.ios";

type Store = "foundation" | "webKit";

/** The library as it behaves on an iPhone: by default it uses the cookie store of the app's own requests. */
const phone = vi.hoisted(() => {
  const stores = { foundation: new Map<string, object>(), webKit: new Map<string, object>() };
  const storeOf = (
    address: string,
    { iosCookieStore = "foundation" }: { iosCookieStore?: Store },
  ) => (address.includes(" ") ? Promise.reject(new Error("invalid_url")) : stores[iosCookieStore]);
  return {
    stores,
    async set(address: string, cookie: { name: string }, options = {}) {
      (await storeOf(address, options)).set(cookie.name, cookie);
    },
    get: async (address: string, options = {}) =>
      Object.fromEntries(await storeOf(address, options)),
    async clearAllStores() {
      stores.foundation.clear();
      stores.webKit.clear();
    },
  };
});
vi.mock("@preeternal/react-native-cookie-manager", () => ({ default: phone }));

test("web views get their cookies under any address of the host, and a logout clears both stores", async () => {
  const page = "https://id.example/login?scope=openid profile";
  const session = { name: "session", value: "one", httpOnly: true };
  await cookies.set(page, session);
  expect([...phone.stores.webKit.values()]).toEqual([session]);
  expect(await cookies.get(page)).toEqual({ session });

  phone.stores.foundation.set("picture", {});
  await cookies.clearAll();
  expect(phone.stores).toEqual({ foundation: new Map(), webKit: new Map() });
});
