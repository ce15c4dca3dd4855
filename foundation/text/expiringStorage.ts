import { keyValue } from "#/platform/keyValue";

interface Entry {
  value: unknown;
  /** In milliseconds since 1970; null: never. */
  expires: number | null;
}

const STORED_AS = "expiringStorage";
const CAPACITY = 1000;

let entries: Promise<Map<string, Entry>> | undefined;

function entriesIn(text: string | null): Map<string, Entry> {
  try {
    return new Map(JSON.parse(text ?? "[]") as [string, Entry][]);
  } catch (error) {
    console.warn("[StorageOpt] The remembered notices are broken", error);
    return new Map();
  }
}

/** All entries, the newest last. They are read from the phone only once. */
const load = () =>
  (entries ??= keyValue.get(STORED_AS).then(entriesIn, (error: unknown) => {
    // The next call tries again. Until then nothing in the storage is overwritten.
    entries = undefined;
    throw error;
  }));

function change(edit: (all: Map<string, Entry>) => void): void {
  load()
    .then((all) => {
      edit(all);
      return keyValue.set(STORED_AS, JSON.stringify([...all]));
    })
    // At worst a notice is shown once more, so nobody waits for the result.
    .catch((error: unknown) => console.warn("[StorageOpt] Not saved", error));
}

/** Stores small values across restarts and logouts, such as which notices a member has seen. */
export const StorageOpt = {
  /** `expiry` is in milliseconds from now; without it the entry stays. */
  save(key: string, value: unknown, expiry?: number): void {
    const expires = expiry === undefined ? null : Date.now() + expiry;
    change((all) => {
      all.delete(key);
      all.set(key, { value, expires });
      for (const oldest of all.keys()) {
        if (all.size <= CAPACITY) break;
        all.delete(oldest);
      }
    });
  },

  /** Calls back once with the value, or with "" if there is none, it has expired or the storage can't be read. */
  loaddata(key: string, tell: (value: unknown) => void): void {
    void load()
      .then((all) => {
        const entry = all.get(key);
        const isValid = entry && (entry.expires === null || entry.expires > Date.now());
        return isValid ? entry.value : "";
      })
      .catch(() => "")
      .then(tell);
  },

  delete(key: string): void {
    change((all) => all.delete(key));
  },
};
