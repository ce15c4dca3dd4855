import type { Cookies, StoredCookie } from "./contract";

// The cookies of framed pages are out of reach. The app gets back only what it has set itself.
const held = new Map<string, Record<string, StoredCookie>>();

export const cookies: Cookies = {
  endWithApp: false,
  async set(address, cookie) {
    const { origin } = new URL(address);
    held.set(origin, { ...held.get(origin), [cookie.name]: cookie });
  },
  get: async (address) => ({ ...held.get(new URL(address).origin) }),
  clearAll: async () => {
    held.clear();
  },
};
