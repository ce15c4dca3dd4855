/** A browser that stores nothing (private windows, blocked storage) throws when `localStorage` is merely read. */
function storageOfThisVisit(): Pick<
  Storage,
  "getItem" | "setItem" | "removeItem" | "key" | "length"
> {
  try {
    if (typeof localStorage === "object") return localStorage;
  } catch {
    // Use a storage in memory then, which lasts for this visit.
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

/** The browser's storage, which is synchronous. */
export const browserStorage = storageOfThisVisit();
