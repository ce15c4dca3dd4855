/** A browser that keeps nothing (private windows, blocked storage) refuses even to name its storage. */
function storageOfThisVisit(): Pick<
  Storage,
  "getItem" | "setItem" | "removeItem" | "key" | "length"
> {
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
    key: (at) => [...held.keys()][at] ?? null,
    get length() {
      return held.size;
    },
  };
}

/** The browser's storage, which answers at once. */
export const browserStorage = storageOfThisVisit();
