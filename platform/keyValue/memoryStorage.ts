import type { KeyValue } from "./contract";

/** For tests: a phone's storage in memory. `disk` is what is stored while the app is closed. */
export function memoryStorage(disk = new Map<string, string>()) {
  let failures = 0;
  /** The keys of each write. */
  const writes: string[][] = [];

  async function answer<Answer>(work: () => Answer): Promise<Answer> {
    if (failures > 0) {
      failures--;
      throw new Error("The disk does not answer.");
    }
    return work();
  }
  const store = (values: Readonly<Record<string, string>>) =>
    answer(() => {
      writes.push(Object.keys(values));
      for (const [key, value] of Object.entries(values)) disk.set(key, value);
    });

  const storage: KeyValue = {
    get: (key) => answer(() => disk.get(key) || null),
    set: (key, value) => store({ [key]: value }),
    remove: (key) => answer(() => void disk.delete(key)),
    keys: () => answer(() => [...disk.keys()]),
    getAll: (keys) =>
      answer(() => new Map([...disk].filter(([key, value]) => keys.includes(key) && value))),
    setAll: store,
  };
  return {
    disk,
    writes,
    storage,
    /** Makes the next calls fail: one, or `Infinity` until it is set to 0. */
    failNext: (calls: number) => {
      failures = calls;
    },
  };
}
