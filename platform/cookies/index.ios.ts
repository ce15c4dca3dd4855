import CookieManager, { type Cookie } from "@preeternal/react-native-cookie-manager";

import type { Cookies, StoredCookie } from "./contract";

/** The phone has two stores. That of web views is not the one that the library takes by itself. */
const ofWebViews = { iosCookieStore: "webKit" } as const;

/** Cookies belong to a host here, and the library takes no address with a blank, as those of login pages may have. */
const originOf = (address: string) => /^\w+:\/\/[^/?#]+/.exec(address)?.[0] ?? address;

export const cookies: Cookies = {
  endWithApp: true,
  async set(address, cookie) {
    // Records that the cookie store itself reported go back as they are, so it does not check them again.
    await CookieManager.set(originOf(address), cookie as Cookie, {
      ...ofWebViews,
      validate: false,
    });
  },
  async get(address) {
    const held = await CookieManager.get(originOf(address), ofWebViews);
    return held as unknown as Record<string, StoredCookie>;
  },
  async clearAll() {
    // Documents and pictures leave theirs in the other store.
    await CookieManager.clearAllStores();
  },
};
