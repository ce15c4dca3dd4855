import type { Store } from "redux";

import type { KeyValue } from "#/platform/keyValue/contract";
import { SealBrokenError, type Secrets } from "#/platform/secrets/contract";

/**
 * What of a store outlives the app's process, and how it lies in the phone's storage: in one record or in several, each of
 * which is written for itself and, when it breaks, costs nothing but itself.
 */
export interface SavedRecords<State, Part extends object> {
  /** Where its records may lie. */
  keys: () => Promise<readonly string[]>;
  /**
   * The parts to save, by the keys of their records. One that is the same object as before, or has the same fields, has not
   * changed. `isLeaving`: the app may not live to see another change.
   */
  pick: (state: State, isLeaving: boolean) => Parts<Part>;
  pack: (part: Part) => Promise<object> | object;
  /**
   * Gets whatever a version of the app has stored. Throws a `SyntaxError` when nothing can be made of it; after any other
   * failure it is asked again.
   */
  unpack: (stored: Stored) => Promise<Part> | Part;
  /** Puts what could be read back into the store, in the order of the keys. */
  restore: (parts: readonly Part[]) => void;
  /**
   * Whether a part may take the place of a record that could not be read at this start. What the app merely begins with must
   * not. Unless the record `isBroken`, the next start may well read it.
   */
  mayReplace: (part: Part, isBroken: boolean) => boolean;
  /** The least time between two writes, for records that are large or change often. */
  restMs?: number;
  /** Whether what was stored must not stay as it is, and everything is written anew at once. */
  isOutdated?: (stored: Stored) => boolean;
}

type Stored = Readonly<Record<string, unknown>>;
type Parts<Part> = Readonly<Record<string, Part>>;

export interface Persistor {
  /** Settles when the stored state is back, or when it is known that none can be had. Never rejects. */
  restored: Promise<void>;
  isRestored: () => boolean;
  /** Tells once, when the restore has ended. */
  subscribe: (listener: () => void) => () => void;
  /** Writes at once what waits for the end of a rest or for the next change, since the app may not live to see it. */
  flush: () => void;
}

/** Restores the store from its records at once, and from then on writes every change back to them. */
export function persistRecords<State, Part extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  records: SavedRecords<State, Part>,
  storage: KeyValue,
): Persistor {
  const listeners = new Set<() => void>();
  let ended = false;
  let flush = () => {};

  async function restore(): Promise<void> {
    const found = await read(records, storage);
    records.restore(found.parts);
    flush = writeChanges(store, records, storage, found);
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
    flush: () => flush(),
  };
}

interface Found<Part> {
  parts: Part[];
  isOutdated: boolean;
  /** Why the record under a key could not be read, if so. */
  unread: (key: string) => "broken" | "out of reach" | undefined;
}

/** A storage or a key store that fails often answers a moment later. */
const waitsMs = [100, 500];

export async function withRetries<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (const waitMs of waitsMs) {
    try {
      return await ask();
    } catch (failure) {
      if (failure instanceof SyntaxError) throw failure;
      await new Promise((resolve) => setTimeout(resolve, waitMs));
    }
  }
  return ask();
}

async function read<State, Part extends object>(
  { keys: keysIn, unpack, isOutdated }: SavedRecords<State, Part>,
  storage: KeyValue,
): Promise<Found<Part>> {
  const found: Found<Part> = { parts: [], isOutdated: false, unread: () => undefined };
  let keys: readonly string[];
  try {
    keys = await withRetries(keysIn);
  } catch (failure) {
    console.warn("The storage cannot be read.", nameOf(failure));
    return { ...found, unread: () => "out of reach" };
  }
  // One record that cannot be read spoils the common answer. Each is then asked for by itself.
  const texts = await storage.getAll(keys).catch(() => undefined);
  const readings = await Promise.allSettled(
    keys.map((key) =>
      withRetries(async () => {
        const text = texts ? texts.get(key) : await storage.get(key);
        if (!text) return;
        const stored: unknown = JSON.parse(text);
        if (!isRecord(stored)) throw new SyntaxError("This is no record.");
        return { part: await unpack(stored), isOutdated: isOutdated?.(stored) };
      }),
    ),
  );
  const unread = new Map<string, "broken" | "out of reach">();
  for (const [at, reading] of readings.entries()) {
    if (reading.status === "rejected") {
      const failure: unknown = reading.reason;
      const key = keys[at]!;
      console.warn(`The record "${key}" cannot be read.`, nameOf(failure));
      unread.set(key, failure instanceof SyntaxError ? "broken" : "out of reach");
    } else if (reading.value) {
      found.parts.push(reading.value.part);
      found.isOutdated ||= reading.value.isOutdated ?? false;
    }
  }
  return { ...found, unread: (key) => unread.get(key) };
}

/**
 * One write at a time, always of the newest state, so that a burst of changes costs two writes at most. Returns what ends
 * the rest after a write.
 */
function writeChanges<State, Part extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  { pick, pack, mayReplace, restMs }: SavedRecords<State, Part>,
  storage: KeyValue,
  { isOutdated, unread }: Found<Part>,
): () => void {
  /** What lies in the storage. */
  let written: Parts<Part> = isOutdated ? {} : pick(store.getState(), false);
  /** What was to be written last. If that has failed, the next change writes it as well. */
  let tried = written;
  /** Keys whose record was written since, and can be again. */
  const replaced = new Set<string>();
  let isWriting = false;
  let isLeaving = false;
  let endRest = () => {};

  const rest = () =>
    new Promise<void>((resolve) => {
      const end = setTimeout(resolve, restMs);
      endRest = () => {
        clearTimeout(end);
        resolve();
      };
    });

  function mayWrite(key: string, part: Part): boolean {
    const why = replaced.has(key) ? undefined : unread(key);
    return !why || mayReplace(part, why === "broken");
  }

  async function put(now: Parts<Part>): Promise<void> {
    const changed = Object.entries(now).filter(
      ([key, part]) => !hasSameFields(part, written[key]) && mayWrite(key, part),
    );
    if (changed.length > 0) {
      const packed = changed.map(async ([key, part]) => [key, JSON.stringify(await pack(part))]);
      await storage.setAll(Object.fromEntries(await Promise.all(packed)));
      for (const [key] of changed) replaced.add(key);
    }
    for (const key of Object.keys(written)) if (!(key in now)) await storage.remove(key);
    written = now;
  }

  function current(): Parts<Part> {
    const now = pick(store.getState(), isLeaving);
    isLeaving = false;
    return now;
  }

  async function write(newest: Parts<Part>): Promise<void> {
    isWriting = true;
    for (let now = newest; !areSame(now, tried); now = current()) {
      tried = now;
      await put(now).catch((failure: unknown) => {
        console.warn("Changes could not be stored.", nameOf(failure));
      });
      if (restMs && !isLeaving) await rest();
    }
    isWriting = false;
  }

  const writeIfChanged = () => {
    if (isWriting) return;
    const now = current();
    if (!areSame(now, tried)) void write(now);
  };
  store.subscribe(writeIfChanged);
  writeIfChanged();
  return () => {
    isLeaving = true;
    tried = written;
    endRest();
    writeIfChanged();
  };
}

/** Whether two records hold the same under the same names. */
function isAlike<Value>(
  one: Readonly<Record<string, Value>>,
  other: Readonly<Record<string, Value>>,
  isSame: (value: Value, otherValue: Value | undefined) => boolean,
): boolean {
  if (one === other) return true;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => isSame(one[name] as Value, other[name]))
  );
}

const hasSameFields = (part: object, other?: object): boolean =>
  other !== undefined && isAlike(part as Stored, other as Stored, Object.is);

const areSame = <Part extends object>(parts: Parts<Part>, others: Parts<Part>): boolean =>
  isAlike(parts, others, hasSameFields);

export type Sealer = ReturnType<typeof createSealer>;

/** Encrypts values for a record. One that has not changed is not encrypted again for every write. */
export function createSealer(secrets: Secrets) {
  let last = { plain: "", sealed: "" };
  return {
    async seal(value: object): Promise<string> {
      const plain = JSON.stringify(value);
      if (plain !== last.plain) last = { plain, sealed: await secrets.seal(plain) };
      return last.sealed;
    },
    /**
     * Gives nothing for what was not sealed with this phone's key: in a record that was copied from another phone, say. A
     * key store that does not answer has lost no key, so its failure is passed on.
     */
    async open(sealed: unknown): Promise<Stored | undefined> {
      try {
        const value: unknown = JSON.parse(await secrets.open(String(sealed)));
        return isRecord(value) ? value : undefined;
      } catch (failure) {
        if (!(failure instanceof SealBrokenError)) throw failure;
        console.warn("A sealed part of a record cannot be opened.", nameOf(failure));
        return undefined;
      }
    },
  };
}

export const isRecord = (value: unknown): value is Stored =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * What was stored, with the first value for everything that it lacks: fields that came with a later version of the
 * app, and lists, records and texts in whose place something else was stored, on which a screen would fail.
 */
export function withDefaults<Value>(first: Value, stored: unknown): Value {
  if (stored === undefined) return first;
  if (typeof first === "string") return typeof stored === "string" ? (stored as Value) : first;
  if (Array.isArray(first)) return Array.isArray(stored) ? (stored as Value) : first;
  if (!isRecord(first)) return stored as Value;
  if (!isRecord(stored)) return first;
  const known = Object.entries(first).map(([name, value]) => [
    name,
    withDefaults(value, stored[name]),
  ]);
  return { ...stored, ...Object.fromEntries(known) } as Value;
}

/** Only the kind of failure: its message may quote the stored text. */
function nameOf(failure: unknown): string {
  return failure instanceof Error ? failure.name : typeof failure;
}
