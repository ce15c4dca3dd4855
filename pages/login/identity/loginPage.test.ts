import { beforeEach, expect, test, vi } from "vitest";

import { setCookieInCiamPage } from "#/foundation/identity/cookies";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { StoredCookie } from "#/platform/cookies/contract";

import { keepSignIn } from "./loginPage";

const service = "https://id.example";
const identity = { name: "KEYCLOAK_IDENTITY", value: "one", httpOnly: true, path: "/realms/a" };
const language = { name: "language", value: "en" };

/** The phone's store of cookies. */
const phone = vi.hoisted(() => ({
  held: {} as Record<string, StoredCookie>,
  set: vi.fn<(address: string, cookie: StoredCookie) => Promise<void>>(async () => {}),
}));
vi.mock("#/platform/cookies", () => ({
  cookies: { endWithApp: true, get: async () => phone.held, set: phone.set },
}));

beforeEach(() => {
  mainStore.dispatch({ type: "USER_LOGOUT" });
  mainStore.dispatch(appActions.setQuillonIdUrl(service));
  mainStore.dispatch(appActions.setLoginChannel("NORMAL_LOGIN"));
});

const kept = () => mainStore.getState().login.quillonIdCookie;

test("the account pages get back the sign-in of a normal login, as the phone held it", async () => {
  phone.held = { language };
  expect(await keepSignIn()).toBe(false);
  phone.held = { language, KEYCLOAK_IDENTITY: identity };
  expect(await keepSignIn()).toBe(true);

  phone.held = { KEYCLOAK_IDENTITY: { ...identity, value: "newer" } };
  await setCookieInCiamPage();
  expect(phone.set).not.toHaveBeenCalled();

  // After a restart of the app.
  phone.held = { language };
  await setCookieInCiamPage();
  expect(phone.set).toHaveBeenCalledWith(service, identity);
});

test("neither a social login is kept nor that of a member who was refused meanwhile", async () => {
  phone.held = { KEYCLOAK_IDENTITY: identity };
  const late = keepSignIn();
  mainStore.dispatch({ type: "USER_LOGOUT" });
  await late;
  expect(kept()).toEqual([]);

  mainStore.dispatch(appActions.setQuillonIdUrl(service));
  mainStore.dispatch(appActions.setLoginChannel("GOOGLE"));
  await keepSignIn();
  expect(kept()).toEqual([]);
});
