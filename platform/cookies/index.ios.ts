import CookieManager, { type Cookie } from "@preeternal/react-native-cookie-manager";

import type { Cookies, StoredCookie } from "./contract";

/** The phone has two cookie stores. The library's default is not the one of web views. */
const ofWebViews = { iosCookieStore: "webKit" } as const;

/**
 * Cookies belong to a host here, and the library rejects addresses with a space, which those of login pages may have.
 */
const originOf = (address: string) => /^\w+:\/\/[^/?#]+/.exec(address)?.[0] ?? address;

export const cookies: Cookies = {
  endWithApp: true,
  async set(address, cookie) {
    // The record came from the cookie store itself, so it need not be validated again.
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
    // Documents and pictures leave cookies in the other store.
    await CookieManager.clearAllStores();
  },
};
