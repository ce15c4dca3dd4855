import type { Store } from "redux";

import type { KeyValue } from "#/platform/keyValue/contract";
import { SealBrokenError, type Secrets } from "#/platform/secrets/contract";

/**
 * Which parts of a store are persisted, and how they lie in the phone's storage: in one record or in several. Each is
 * written separately, so a broken one loses only its own contents.
 */
export interface SavedRecords<State, Part extends object> {
  /** The keys under which its records may lie. */
  keys: () => Promise<readonly string[]>;
  /**
   * The parts to save, by the keys of their records. A part counts as unchanged when it is the same object as before or
   * has the same fields. `isLeaving`: the app may be ended before the next change.
   */
  pick: (state: State, isLeaving: boolean) => Parts<Part>;
  pack: (part: Part) => Promise<object> | object;
  /**
   * Reads what any version of the app has stored. Throws a `SyntaxError` when the record is unusable; after any other
   * failure it is called again.
   */
  unpack: (stored: Stored) => Promise<Part> | Part;
  /** Puts the parts that could be read back into the store, in the order of their keys. */
  restore: (parts: readonly Part[]) => void;
  /**
   * Whether a part may overwrite a record that could not be read at this start. Initial values must not: unless the
   * record `isBroken`, the next start may well read it.
   */
  mayReplace: (part: Part, isBroken: boolean) => boolean;
  /** The minimum time between two writes, for records that are large or change often. */
  restMs?: number;
  /** Whether the stored records must not stay as they are, so that all are rewritten at once. */
  isOutdated?: (stored: Stored) => boolean;
}

type Stored = Readonly<Record<string, unknown>>;
type Parts<Part> = Readonly<Record<string, Part>>;

export interface Persistor {
  /** Resolves when the stored state is restored, or when it is clear that it can't be. Never rejects. */
  restored: Promise<void>;
  isRestored: () => boolean;
  /** Whether the storage or the key store did not give a record out at this start. The next start may well read it. */
  isOutOfReach: (key: string) => boolean;
  /** Calls the listener once, when the restore is over. */
  subscribe: (listener: () => void) => () => void;
  /** Writes all pending changes at once, without waiting for `restMs`: the app may be ended any moment. */
  flush: () => void;
}

/** Restores the store from its records, and from then on writes every change back to them. */
export function persistRecords<State, Part extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  records: SavedRecords<State, Part>,
  storage: KeyValue,
): Persistor {
  const listeners = new Set<() => void>();
  let ended = false;
  let flush = () => {};
  let unread: Found<Part>["unread"] = () => undefined;

  async function restore(): Promise<void> {
    const found = await read(records, storage);
    ({ unread } = found);
    records.restore(found.parts);
    flush = writeChanges(store, records, storage, found);
    ended = true;
    for (const listener of listeners) listener();
  }

  return {
    restored: restore(),
    isRestored: () => ended,
    isOutOfReach: (key) => unread(key) === "out of reach",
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
  /** Why the record under a key could not be read, or undefined if it could. */
  unread: (key: string) => "broken" | "out of reach" | undefined;
}

/** A storage or key store that fails often answers a moment later. */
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
    console.warn("The storage cannot be read.", failureName(failure));
    return { ...found, unread: () => "out of reach" };
  }
  // A single unreadable record makes the call for all of them fail. Then read each one separately.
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
      console.warn(`The record "${key}" cannot be read.`, failureName(failure));
      unread.set(key, failure instanceof SyntaxError ? "broken" : "out of reach");
    } else if (reading.value) {
      found.parts.push(reading.value.part);
      found.isOutdated ||= reading.value.isOutdated ?? false;
    }
  }
  return { ...found, unread: (key) => unread.get(key) };
}

/**
 * Writes one at a time, always the newest state, so that a burst of changes costs at most two writes. Returns the
 * function that flushes.
 */
function writeChanges<State, Part extends object>(
  store: Pick<Store<State>, "getState" | "subscribe">,
  { pick, pack, mayReplace, restMs }: SavedRecords<State, Part>,
  storage: KeyValue,
  { isOutdated, unread }: Found<Part>,
): () => void {
  /** The state that is in the storage. */
  let written: Parts<Part> = isOutdated ? {} : pick(store.getState(), false);
  /** The state of the last attempt to write. If that failed, the next change writes it as well. */
  let tried = written;
  /** Unreadable records that have been overwritten since, and may be again. */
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
        console.warn("Changes could not be stored.", failureName(failure));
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

/** Whether two records have the same keys with the same values. */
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

/** Encrypts values for a record. An unchanged value is not encrypted again for every write. */
export function createSealer(secrets: Secrets) {
  let last = { plain: "", sealed: "" };
  return {
    async seal(value: object): Promise<string> {
      const plain = JSON.stringify(value);
      if (plain !== last.plain) last = { plain, sealed: await secrets.seal(plain) };
      return last.sealed;
    },
    /**
     * Returns undefined for what was not encrypted with this phone's key, in a record copied from another phone for
     * instance. A key store that does not answer has not lost the key, so its failure is thrown.
     */
    async open(sealed: unknown): Promise<Stored | undefined> {
      try {
        const value: unknown = JSON.parse(await secrets.open(String(sealed)));
        return isRecord(value) ? value : undefined;
      } catch (failure) {
        if (!(failure instanceof SealBrokenError)) throw failure;
        console.warn("A sealed part of a record cannot be opened.", failureName(failure));
        return undefined;
      }
    },
  };
}

export const isRecord = (value: unknown): value is Stored =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * The stored value with defaults for everything that is missing, since later versions of the app add fields, and for
 * lists, records and texts that hold something of another type, on which a screen would fail.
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

/** For logs, which leave the phone: only the class of a failure, since its message may quote what was stored. */
export function failureName(failure: unknown): string {
  return failure instanceof Error ? failure.name : typeof failure;
}
