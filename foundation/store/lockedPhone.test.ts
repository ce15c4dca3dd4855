import { legacy_createStore as createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import type { AppStateName } from "#/platform/appState/contract";

import { loginActions } from "./slices/login";

/** An iPhone's files and keychain, as its packages read them. */
const phone = vi.hoisted(() => ({
  /** Files can be read after the first unlock since a restart. */
  lock: "open" as "open" | "locked" | "restarted",
  files: new Map<string, string>(),
  keys: new Map<string, { value: string; keychainAccessible?: number }>(),
  state: "active" as AppStateName,
  watchers: new Set<(state: AppStateName) => void>(),
}));

vi.mock("@react-native-async-storage/async-storage", () => {
  const unlocked = async <Answer>(answer: () => Answer): Promise<Answer> => {
    if (phone.lock === "restarted") throw new Error("Could not open the existing manifest");
    return answer();
  };
  return {
    default: {
      getItem: (key: string) => unlocked(() => phone.files.get(key) ?? null),
      getAllKeys: () => unlocked(() => [...phone.files.keys()]),
      multiGet: (keys: string[]) =>
        unlocked(() => keys.map((key) => [key, phone.files.get(key) ?? null])),
      multiSet: (pairs: [string, string][]) =>
        unlocked(() => {
          for (const [key, value] of pairs) phone.files.set(key, value);
        }),
    },
  };
});
vi.mock("expo-secure-store", () => {
  const whenUnlocked = 5;
  const afterFirstUnlock = 1;
  const check = ({ keychainAccessible = whenUnlocked }) => {
    const isOpen =
      phone.lock === "open" || (phone.lock === "locked" && keychainAccessible === afterFirstUnlock);
    if (!isOpen) throw new Error("User interaction is not allowed.");
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: afterFirstUnlock,
    async getItemAsync(name: string) {
      const held = phone.keys.get(name);
      if (!held) return null;
      check(held);
      return held.value;
    },
    async setItemAsync(name: string, value: string, options = {}) {
      check(options);
      phone.keys.set(name, { value, ...options });
    },
  };
});
vi.mock("#/platform/appState", () => ({
  appState: {
    current: () => phone.state,
    watch(changed: (state: AppStateName) => void) {
      phone.watchers.add(changed);
      return () => phone.watchers.delete(changed);
    },
  },
}));

/** A new process, which knows nothing of the previous one. */
async function start() {
  vi.resetModules();
  const { keyValue } = await import("#/platform/keyValue/index.ios");
  const { secrets } = await import("#/platform/secrets/index.native");
  const { persist } = await import("./persistence");
  const { rootReducer } = await import("./rootReducer");
  const store = createStore(rootReducer);
  const persistor = persist(store, keyValue, secrets);
  await vi.advanceTimersByTimeAsync(5000);
  return { store, persistor, token: () => store.getState().login.token };
}

const open = async () => {
  Object.assign(phone, { lock: "open", state: "active" });
  for (const tell of phone.watchers) tell("active");
  await vi.advanceTimersByTimeAsync(5000);
};

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  await open();
  const { store } = await start();
  store.dispatch(loginActions.setToken("token"));
  await vi.advanceTimersByTimeAsync(0);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("a message that starts the app in a pocket finds the member logged in, and leaves them so", async () => {
  Object.assign(phone, { lock: "locked", state: "background" });
  const { store, token } = await start();
  expect(token()).toBe("token");
  store.dispatch(loginActions.setUnreadMessageAmount(3));

  await open();
  const next = (await start()).store.getState().login;
  expect(next).toMatchObject({ token: "token", unreadMessageAmount: 3 });
});

test("a start before the phone's first unlock waits for the member to open the app", async () => {
  Object.assign(phone, { lock: "restarted", state: "background" });
  const { persistor, token } = await start();
  expect(persistor.isRestored()).toBe(false);

  await open();
  expect([persistor.isRestored(), token()]).toEqual([true, "token"]);
});

test("a new installation goes on with the key of the last one, whose login is gone", async () => {
  phone.files.clear();
  const { store, token } = await start();
  expect(token()).toBe("");
  store.dispatch(loginActions.setToken("new token"));
  await vi.advanceTimersByTimeAsync(0);
  expect((await start()).token()).toBe("new token");
  expect(phone.keys.size).toBe(1);
});
