import type { KeyValue } from "./contract";

/** A browser that keeps nothing (private windows, blocked storage) refuses even to name its storage. */
function storageOfThisVisit(): Pick<Storage, "getItem" | "setItem" | "removeItem"> {
  try {
    if (typeof localStorage === "object") return localStorage;
  } catch {
    // The visit then has a storage of its own, below.
  }
  const held = new Map<string, string>();
  return {
    getItem: (key) => held.get(key) ?? null,
    setItem: (key, value) => void held.set(key, value),
    removeItem: (key) => void held.delete(key),
  };
}

const storage = storageOfThisVisit();

// Async functions turn a full storage into a rejection, which is what callers of the phone's half get too.
export const keyValue: KeyValue = {
  get: async (key) => storage.getItem(key),
  set: async (key, value) => {
    storage.setItem(key, value);
  },
  remove: async (key) => {
    storage.removeItem(key);
  },
};
