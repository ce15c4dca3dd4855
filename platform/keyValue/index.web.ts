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
};
