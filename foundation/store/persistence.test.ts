import { legacy_createStore as createStore } from "redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { memoryStorage } from "#/platform/keyValue/memoryStorage";
import { SealBrokenError } from "#/platform/secrets/contract";

import { persist, recordKey } from "./persistence";
import { initialState, rootReducer } from "./rootReducer";
import { commonActions } from "./slices/common";
import { loginActions } from "./slices/login";

let phone: ReturnType<typeof memoryStorage>;
const secrets = {
  seal: async (text: string) => Buffer.from(text).toString("hex"),
  open: async (sealed: string) => {
    if (!/^[0-9a-f]+$/.test(sealed)) throw new SealBrokenError();
    return Buffer.from(sealed, "hex").toString();
  },
};

async function start() {
  const store = createStore(rootReducer);
  const persistor = persist(store, phone.storage, secrets);
  await vi.advanceTimersByTimeAsync(5000);
  expect(persistor.isRestored()).toBe(true);
  return store;
}

/** The record in the storage, once everything has been written. */
async function stored(): Promise<string> {
  await vi.advanceTimersByTimeAsync(0);
  return phone.disk.get(recordKey) ?? "";
}

beforeEach(() => {
  vi.useFakeTimers();
  phone = memoryStorage();
  vi.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("a restart brings the login back, of which the disk shows nothing", async () => {
  const store = await start();
  store.dispatch(loginActions.setToken("access-secret"));
  store.dispatch(loginActions.setRefreshToken("refresh-secret"));
  store.dispatch(loginActions.setQuillonIdCookie([{ name: "session", value: "cookie-secret" }]));
  store.dispatch(commonActions.setIsRefreshingToken(true));
  store.dispatch(commonActions.setAppLanguage("pt"));

  const record = await stored();
  expect(record).toContain('"appLanguage":"pt"');
  expect(record).not.toMatch(/secret/);
  const { login, common } = (await start()).getState();
  expect(login).toEqual(store.getState().login);
  // A pending refresh ends with its process.
  expect(common).toEqual({ ...store.getState().common, isRefreshingToken: false });
});

test("the newest state is the one that stays, however fast the changes come", async () => {
  const store = await start();
  for (let amount = 1; amount <= 50; amount++) {
    store.dispatch(loginActions.setUnreadMessageAmount(amount));
    if (amount % 7 === 0) await Promise.resolve();
  }
  expect(await stored()).toContain('"unreadMessageAmount":50');
  expect((await start()).getState().login.unreadMessageAmount).toBe(50);
});

const logIn = async () => {
  const store = await start();
  store.dispatch(loginActions.setToken("token"));
  store.dispatch(loginActions.setConsumerInfo({ id: 1, openId: "one", country: "IN" }));
  store.dispatch(loginActions.setArea("IN"));
  return stored();
};

test.each(["{ half a record", "null", "[]", '"text"', "{}"])(
  "the record %s starts the app as new, and stays until the next login",
  async (broken) => {
    phone.disk.set(recordKey, broken);
    const store = await start();
    expect(store.getState()).toEqual(initialState);
    store.dispatch(loginActions.setArea("BR"));
    expect(await stored()).toBe(broken);
    expect([...phone.disk.keys()]).toEqual([recordKey]);

    expect(await logIn()).toContain('"area":"IN"');
  },
);

describe("a login survives", () => {
  const noKeyStore = () => Promise.reject(new Error("The key store does not answer."));
  test.each([
    ["a storage", () => phone.failNext(1), () => phone.failNext(Infinity)],
    [
      "a key store",
      () => vi.spyOn(secrets, "open").mockImplementationOnce(noKeyStore),
      () => vi.spyOn(secrets, "open").mockImplementation(noKeyStore),
    ],
  ])("%s that fails once, or for a whole start", async (_name, failOnce, failAlways) => {
    const record = await logIn();
    failOnce();
    expect((await start()).getState().login).toMatchObject({ token: "token", area: "IN" });

    failAlways();
    const store = await start();
    expect(store.getState()).toEqual(initialState);
    phone.failNext(0);
    store.dispatch(commonActions.setAppLanguage("pt"));
    store.dispatch({ type: "USER_LOGOUT" });
    expect(await stored()).toBe(record);
    vi.restoreAllMocks();
    expect((await start()).getState().login).toMatchObject({ token: "token", area: "IN" });
  });
});

test("a full storage keeps what it has, and gets the rest with the next change", async () => {
  const record = await logIn();
  const store = await start();
  phone.failNext(1);
  store.dispatch(loginActions.setArea("BR"));
  expect(await stored()).toBe(record);
  store.dispatch(loginActions.setLocation("BR"));
  expect(JSON.parse(await stored())).toMatchObject({ login: { area: "BR", location: "BR" } });
});

test("a record from another phone keeps its settings and loses its login", async () => {
  const record = await logIn();
  phone.disk.set(recordKey, record.replace(/"sealed":"/, '"sealed":"not from here'));

  const { login } = (await start()).getState();
  expect(login).toEqual({ ...initialState.login, area: "IN" });
});

test.each(["a text", 7, [], {}, { country: 7 }])(
  "a login whose member is %j ends, and the settings stay",
  async (consumerInfo) => {
    const record = JSON.parse(await logIn()) as { login: object };
    const login = { ...record.login, consumerInfo };
    phone.disk.set(recordKey, JSON.stringify({ ...record, login }));
    expect((await start()).getState().login).toEqual({ ...initialState.login, area: "IN" });
  },
);

test("what a stored entry lacks gets its first value, and everything else stays", async () => {
  const common = {
    appLanguage: "pt",
    permissionReasonPopup: { current: "camera" },
    maintenanceIds: null,
    currentCountryInfo: { code: "BR" },
  };
  const login = { area: "BR", loginChannel: null, ciamLink: 7 };
  phone.disk.set(recordKey, JSON.stringify({ login, common, sealed: "7b7d" }));
  const state = (await start()).getState();
  expect(state.common).toEqual({
    ...initialState.common,
    ...common,
    permissionReasonPopup: { current: "camera", neverAskAgain: [] },
    maintenanceIds: [-1],
  });
  expect(state.login).toEqual({ ...initialState.login, area: "BR" });
});
