import { browserStorage } from "./browserStorage";
import type { KeyValue } from "./contract";

// Async functions turn the error of a full storage into a rejection, as on phones.
export const keyValue: KeyValue = {
  get: async (key) => browserStorage.getItem(key) || null,
  set: async (key, value) => {
    browserStorage.setItem(key, value);
  },
  remove: async (key) => {
    browserStorage.removeItem(key);
  },
  keys: async () =>
    Array.from({ length: browserStorage.length }, (_none, at) => browserStorage.key(at) ?? ""),
  getAll: async (keys) =>
    new Map(
      keys.flatMap((key) => {
        const value = browserStorage.getItem(key);
        return value ? [[key, value]] : [];
      }),
    ),
  setAll: async (values) => {
    for (const [key, value] of Object.entries(values)) browserStorage.setItem(key, value);
  },
};
