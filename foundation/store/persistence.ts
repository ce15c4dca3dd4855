import type { Store } from "redux";

import type { KeyValue } from "../../platform/keyValue/contract";
import type { Secrets } from "../../platform/secrets/contract";
import type { AppAction } from "./fieldSlice";
import type { AppRootState, LoginState } from "./records";
import { initialState, RESTORE } from "./rootReducer";
import { loggedOut } from "./slices/login";

export const recordKey = "root";
/** Where a record that could not be read is kept, so that a fault of the app never destroys it. */
export const unreadableKey = "root.unreadable";

export interface Persistor {
  /** Settles when the stored state is back, or when it is known that there is none. Never rejects. */
  restored: Promise<void>;
  isRestored(): boolean;
  /** Tells once, when the restore has ended. */
  subscribe(listener: () => void): () => void;
}

type Saved = Pick<AppRootState, "login" | "global" | "common">;
/** What gives access to the member's account. */
type Credentials = Pick<LoginState, "token" | "refreshToken" | "quillonIdCookie">;

interface StoredRecord {
  login: Omit<LoginState, keyof Credentials>;
  global: AppRootState["global"];
  common: AppRootState["common"];
  /** The credentials as encrypted JSON. */
  sealed: string;
}

/** Restores the store from its record at once, and from then on writes every change back to it. */
export function persist(
  store: Store<AppRootState, AppAction>,
  storage: KeyValue,
  secrets: Secrets,
): Persistor {
  const listeners = new Set<() => void>();
  let ended = false;

  async function restore(): Promise<void> {
    try {
      const slices = await readRecord(storage, secrets);
      if (slices) store.dispatch({ type: RESTORE, slices });
    } catch (failure) {
      console.warn("The stored state cannot be read; the app starts as new.", nameOf(failure));
    }
    writeChanges(store, storage, secrets);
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
  };
}

async function readRecord(storage: KeyValue, secrets: Secrets): Promise<Saved | undefined> {
  const text = await storage.get(recordKey);
  if (!text) return undefined;
  try {
    const stored = JSON.parse(text) as StoredRecord;
    if (!stored.login || !stored.common) throw new SyntaxError("The record lacks a slice.");
    // A field that came with a later version of the app is missing here and gets its first value.
    const login = {
      ...initialState.login,
      ...stored.login,
      ...(await openCredentials(stored.sealed, secrets)),
    };
    return {
      login,
      global: { ...initialState.global, ...stored.global },
      // The refresh that was under way ended with the process.
      common: { ...initialState.common, ...stored.common, isRefreshingToken: false },
    };
  } catch (failure) {
    await storage.set(unreadableKey, text);
    throw failure;
  }
}

/** Without its key (a record that was copied from another phone) the login is over, but nothing else is lost. */
async function openCredentials(sealed: string, secrets: Secrets): Promise<Partial<LoginState>> {
  try {
    return JSON.parse(await secrets.open(sealed)) as Credentials;
  } catch (failure) {
    console.warn("The stored login cannot be opened.", nameOf(failure));
    return loggedOut;
  }
}

/** One write at a time, always of the newest state, so that a burst of changes costs two writes at most. */
function writeChanges(
  store: Store<AppRootState, AppAction>,
  storage: KeyValue,
  secrets: Secrets,
): void {
  let written: Saved = store.getState();
  let writing = false;
  let sealed = { plain: "", text: "" };

  async function record({ login, global, common }: Saved): Promise<string> {
    const { token, refreshToken, quillonIdCookie, ...open } = login;
    const plain = JSON.stringify({ token, refreshToken, quillonIdCookie } satisfies Credentials);
    if (plain !== sealed.plain) sealed = { plain, text: await secrets.seal(plain) };
    return JSON.stringify({
      login: open,
      global,
      common,
      sealed: sealed.text,
    } satisfies StoredRecord);
  }

  async function write(): Promise<void> {
    writing = true;
    try {
      for (let state = store.getState(); differs(state, written); state = store.getState()) {
        written = state;
        await storage.set(recordKey, await record(state));
      }
    } catch (failure) {
      // The next change writes the whole state again.
      console.warn("The state could not be stored.", nameOf(failure));
    } finally {
      writing = false;
    }
  }

  store.subscribe(() => {
    if (!writing && differs(store.getState(), written)) void write();
  });
}

function differs(state: Saved, written: Saved): boolean {
  return (
    state.login !== written.login ||
    state.global !== written.global ||
    state.common !== written.common
  );
}

/** Only the kind of failure: its message may quote the stored text. */
function nameOf(failure: unknown): string {
  return failure instanceof Error ? failure.name : typeof failure;
}
