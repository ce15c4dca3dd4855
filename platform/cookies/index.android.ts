import CookieManager, { type Cookie } from "@preeternal/react-native-cookie-manager";

import type { Cookies, StoredCookie } from "./contract";

export const cookies: Cookies = {
  endWithApp: false,
  async set(address, cookie) {
    // The record came from the cookie store itself, so it need not be validated again.
    await CookieManager.set(address, cookie as Cookie, { validate: false });
  },
  async get(address) {
    return (await CookieManager.get(address)) as unknown as Record<string, StoredCookie>;
  },
  async clearAll() {
    await CookieManager.clearAll();
  },
};
