import { phone } from "../standIn";
import type { Cookies } from "./contract";

export const cookies: Cookies = {
  endWithApp: false,
  set: async (address, cookie) => phone.cookies?.set(address, cookie),
  get: async (address) => (await phone.cookies?.get(address)) ?? {},
  clearAll: async () => phone.cookies?.clearAll(),
};
