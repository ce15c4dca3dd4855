import type { Store } from "redux";

import type { KeyValue } from "../../platform/keyValue/contract";
import type { Secrets } from "../../platform/secrets/contract";

/** What of a store outlives the app's process, and how it lies in the phone's storage. */
export interface SavedRecord<State, Saved extends object> {
  key: string;
  /** The parts to save. A part that is the same object as before has not changed. */
  pick: (state: State) => Saved;
  pack: (saved: Saved) => Promise<object> | object;
  /** Gets whatever a version of the app has stored, and throws when it can make nothing of it. */
  unpack: (stored: Readonly<Record<string, unknown>>) => Promise<Saved> | Saved;
  /** Puts the parts back into the store. */
  restore: (saved: Saved) => void;
  /** The least time between two writes, for records that are large and change often. */
  restMs?: number;
  /** Whether what was stored must not stay as it is, and is written anew at once. */
  isOutdated?: (stored: Readonly<Record<string, unknown>>) => boolean;
}

export interface Persistor {
  /** Settles when the stored state is back, or when it is known that there is none. Never rejects. */
  restored: Promise<void>;
  isRestored: () => boolean;
  /** Tells once, when the restore has ended. */
  subscribe: (listener: () => void) => () => void;
  /** Writes at once what waits for the end of a rest, since the app may not live to see it. */
  hurry: () => void;
}

/** Where a record that could not be read is kept, so that a fault of the app never destroys it. */
export const unreadableKey = (key: string) => `${key}.unreadable`;

/** Restores the store from its record at once, and from then on writes every change back to it. */
export function keepRecord<State, Saved extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  record: SavedRecord<State, Saved>,
  storage: KeyValue,
): Persistor {
  const listeners = new Set<() => void>();
  let ended = false;
  let hurry = () => {};

  async function restore(): Promise<void> {
    let isOutdated = false;
    try {
      const stored = await read(record, storage);
      if (stored) record.restore(stored.saved);
      isOutdated = stored?.isOutdated ?? false;
    } catch (failure) {
      console.warn(`The record "${record.key}" cannot be read; it starts as new.`, nameOf(failure));
    }
    hurry = writeChanges(store, record, storage, isOutdated);
    ended = true;
    for (const listener of listeners) listener();
  }

  return {
    restored: restore(),
    isRestored: () => ended,
    subscribe(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    hurry: () => hurry(),
  };
}

async function read<State, Saved extends object>(
  { key, unpack, isOutdated }: SavedRecord<State, Saved>,
  storage: KeyValue,
): Promise<{ saved: Saved; isOutdated?: boolean } | undefined> {
  const text = await storage.get(key);
  if (!text) return undefined;
  try {
    const stored: unknown = JSON.parse(text);
    if (!isRecord(stored)) throw new SyntaxError("This is no record.");
    return { saved: await unpack(stored), isOutdated: isOutdated?.(stored) };
  } catch (failure) {
    await storage.set(unreadableKey(key), text);
    throw failure;
  }
}

/**
 * One write at a time, always of the newest state, so that a burst of changes costs two writes at most. Returns what ends
 * the rest after a write.
 */
function writeChanges<State, Saved extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  { key, pick, pack, restMs }: SavedRecord<State, Saved>,
  storage: KeyValue,
  isOutdated: boolean,
): () => void {
  let written = isOutdated ? undefined : pick(store.getState());
  let writing = false;
  /** The next write does not wait for the end of a rest. */
  let isHurried = false;
  let endRest = () => {};

  const rest = () =>
    new Promise<void>((resolve) => {
      const end = setTimeout(resolve, restMs);
      endRest = () => {
        clearTimeout(end);
        resolve();
      };
    });

  async function write(): Promise<void> {
    writing = true;
    try {
      for (let now = pick(store.getState()); differs(now, written); now = pick(store.getState())) {
        written = now;
        await storage.set(key, JSON.stringify(await pack(now)));
        if (restMs && !isHurried) await rest();
        isHurried = false;
      }
    } catch (failure) {
      // The next change writes everything again.
      console.warn(`The record "${key}" could not be stored.`, nameOf(failure));
    } finally {
      writing = false;
    }
  }

  const writeIfChanged = () => {
    if (!writing && differs(pick(store.getState()), written)) void write();
  };
  store.subscribe(writeIfChanged);
  writeIfChanged();
  return () => {
    isHurried = writing;
    endRest();
  };
}

function differs<Saved extends object>(one: Saved, other?: Saved): boolean {
  return Object.keys(one).some((part) => one[part as keyof Saved] !== other?.[part as keyof Saved]);
}

/** Encrypts values for a record. One that has not changed is not encrypted again for every write. */
export function createSealer(secrets: Secrets) {
  let last = { plain: "", sealed: "" };
  return {
    async seal(value: object): Promise<string> {
      const plain = JSON.stringify(value);
      if (plain !== last.plain) last = { plain, sealed: await secrets.seal(plain) };
      return last.sealed;
    },
    /** Gives nothing where the key is missing: a record that was copied from another phone, say. */
    async open(sealed: unknown): Promise<Readonly<Record<string, unknown>> | undefined> {
      try {
        const value: unknown = JSON.parse(await secrets.open(String(sealed)));
        return isRecord(value) ? value : undefined;
      } catch (failure) {
        console.warn("A sealed part of a record cannot be opened.", nameOf(failure));
        return undefined;
      }
    },
  };
}

export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * What was stored, with the first value for everything that it lacks: fields that came with a later version of the
 * app, and lists, records and texts in whose place something else was stored, on which a screen would fail.
 */
export function withFirstValues<Value>(first: Value, stored: unknown): Value {
  if (stored === undefined) return first;
  if (typeof first === "string") return typeof stored === "string" ? (stored as Value) : first;
  if (Array.isArray(first)) return Array.isArray(stored) ? (stored as Value) : first;
  if (!isRecord(first)) return stored as Value;
  if (!isRecord(stored)) return first;
  const known = Object.entries(first).map(([name, value]) => [
    name,
    withFirstValues(value, stored[name]),
  ]);
  return { ...stored, ...Object.fromEntries(known) } as Value;
}

/** Only the kind of failure: its message may quote the stored text. */
function nameOf(failure: unknown): string {
  return failure instanceof Error ? failure.name : typeof failure;
}
