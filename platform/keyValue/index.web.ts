import type { KeyValue } from "./contract";
import { visitStorage } from "./visitStorage";

// Async functions turn a full storage into a rejection, which is what callers of the phone's half get too.
export const keyValue: KeyValue = {
  get: async (key) => visitStorage.getItem(key),
  set: async (key, value) => {
    visitStorage.setItem(key, value);
  },
  remove: async (key) => {
    visitStorage.removeItem(key);
  },
  keys: async () =>
    Array.from({ length: visitStorage.length }, (_none, at) => visitStorage.key(at) ?? ""),
  getAll: async (keys) =>
    new Map(
      keys.flatMap((key) => {
        const value = visitStorage.getItem(key);
        return value === null ? [] : [[key, value]];
      }),
    ),
  setAll: async (values) => {
    for (const [key, value] of Object.entries(values)) visitStorage.setItem(key, value);
  },
};
