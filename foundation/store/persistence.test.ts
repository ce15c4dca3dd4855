import { legacy_createStore as createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";

import { unreadableKey } from "../../common/store/savedRecord";
import { persist, recordKey } from "./persistence";
import { initialState, rootReducer } from "./rootReducer";
import { commonActions } from "./slices/common";
import { loginActions } from "./slices/login";

/** The phone's storage. A write takes a moment, as there. */
let disk: Map<string, string>;
const storage = {
  get: async (key: string) => disk.get(key) ?? null,
  set: async (key: string, value: string) => {
    await new Promise((done) => setTimeout(done, 1));
    disk.set(key, value);
  },
  remove: async (key: string) => void disk.delete(key),
};
const secrets = {
  seal: async (text: string) => Buffer.from(text).toString("hex"),
  open: async (sealed: string) => {
    if (!/^[0-9a-f]+$/.test(sealed)) throw new Error("The seal is broken.");
    return Buffer.from(sealed, "hex").toString();
  },
};

async function start() {
  const store = createStore(rootReducer);
  const persistor = persist(store, storage, secrets);
  await persistor.restored;
  return store;
}

/** The record as it lies on the disk once it holds the given text. */
const stored = (text: string) =>
  vi.waitFor(() => {
    const record = disk.get(recordKey) ?? "";
    expect(record).toContain(text);
    return record;
  }, 30_000);

beforeEach(() => {
  disk = new Map();
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

test("a restart brings the login back, of which the disk shows nothing", async () => {
  const store = await start();
  store.dispatch(loginActions.setToken("access-secret"));
  store.dispatch(loginActions.setRefreshToken("refresh-secret"));
  store.dispatch(loginActions.setQuillonIdCookie([{ name: "session", value: "cookie-secret" }]));
  store.dispatch(commonActions.setIsRefreshingToken(true));
  store.dispatch(commonActions.setAppLanguage("pt"));

  const record = await stored('"appLanguage":"pt"');
  expect(record).not.toMatch(/secret/);
  const { login, common } = (await start()).getState();
  expect(login).toEqual(store.getState().login);
  // No refresh outlives its process.
  expect(common).toEqual({ ...store.getState().common, isRefreshingToken: false });
});

test("the newest state is the one that stays, however fast the changes come", async () => {
  const store = await start();
  for (let amount = 1; amount <= 50; amount++) {
    store.dispatch(loginActions.setUnreadMessageAmount(amount));
    if (amount % 7 === 0) await new Promise((done) => setTimeout(done, 1));
  }
  await stored('"unreadMessageAmount":50');
  expect((await start()).getState().login.unreadMessageAmount).toBe(50);
});

test.each(["{ half a record", "null", "[]", '"text"'])(
  "the record %s starts the app as new, is kept, and makes room for the next one",
  async (unreadable) => {
    disk.set(recordKey, unreadable);
    const store = await start();
    expect(store.getState()).toEqual(initialState);
    expect(disk.get(unreadableKey(recordKey))).toBe(unreadable);

    store.dispatch(loginActions.setArea("IN"));
    await stored('"area":"IN"');
  },
);

test("a record from another phone keeps its settings and loses its login", async () => {
  const store = await start();
  store.dispatch(loginActions.setToken("token"));
  store.dispatch(loginActions.setConsumerInfo({ id: 1, openId: "one", country: "IN" }));
  store.dispatch(loginActions.setArea("IN"));
  const record = await stored('"area":"IN"');
  disk.set(recordKey, record.replace(/"sealed":"/, '"sealed":"not from here'));

  const { login } = (await start()).getState();
  expect(login).toEqual({ ...initialState.login, area: "IN" });
});

test("what a stored entry lacks gets its first value, and everything else stays", async () => {
  const common = {
    appLanguage: "pt",
    permissionReasonPopup: { current: "camera" },
    maintenanceIds: null,
    currentCountryInfo: { code: "BR" },
  };
  const login = { area: "BR", loginChannel: null, ciamLink: 7 };
  disk.set(recordKey, JSON.stringify({ login, common, sealed: "7b7d" }));
  const state = (await start()).getState();
  expect(state.common).toEqual({
    ...initialState.common,
    ...common,
    permissionReasonPopup: { current: "camera", neverAskAgain: [] },
    maintenanceIds: [-1],
  });
  expect(state.login).toEqual({ ...initialState.login, area: "BR" });
});

test("a storage that fails stops nothing", async () => {
  vi.spyOn(storage, "get").mockRejectedValueOnce(new Error("disk"));
  vi.spyOn(storage, "set").mockRejectedValueOnce(new Error("disk"));
  const store = await start();
  store.dispatch(loginActions.setArea("IN"));
  await new Promise((done) => setTimeout(done, 5));
  store.dispatch(loginActions.setLocation("IN"));
  expect(await stored('"location":"IN"')).toContain('"area":"IN"');
});
