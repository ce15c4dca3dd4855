import { beforeEach, expect, test, vi } from "vitest";

import { setCookieInCiamPage } from "../../../foundation/identity/cookies";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import { cookies } from "../../../platform/cookies";
import type { StoredCookie } from "../../../platform/cookies/contract";
import { keepSignIn } from "./loginPage";

const service = "https://id.example";
const identity = { name: "KEYCLOAK_IDENTITY", value: "one", httpOnly: true, path: "/realms/a" };
const language = { name: "language", value: "en" };

vi.mock("../../../platform/cookies", () => ({
  cookies: { endWithApp: true, get: vi.fn(), set: vi.fn(async () => {}) },
}));
const phoneHolds = (...held: StoredCookie[]) =>
  vi
    .mocked(cookies.get)
    .mockResolvedValue(Object.fromEntries(held.map((cookie) => [cookie.name, cookie])));

beforeEach(() => {
  mainStore.dispatch({ type: "USER_LOGOUT" });
  mainStore.dispatch(appActions.setQuillonIdUrl(service));
  mainStore.dispatch(appActions.setLoginChannel("NORMAL_LOGIN"));
});

const kept = () => mainStore.getState().login.quillonIdCookie;

test("the account pages get back the sign-in of a normal login, as the phone held it", async () => {
  phoneHolds(language);
  expect(await keepSignIn()).toBe(false);
  phoneHolds(language, identity);
  expect(await keepSignIn()).toBe(true);
  setCookieInCiamPage();
  expect(cookies.set).toHaveBeenCalledWith(service, identity);
});

test("neither a social login is kept nor that of a member who was refused meanwhile", async () => {
  phoneHolds(identity);
  const late = keepSignIn();
  mainStore.dispatch({ type: "USER_LOGOUT" });
  await late;
  expect(kept()).toEqual([]);

  mainStore.dispatch(appActions.setQuillonIdUrl(service));
  mainStore.dispatch(appActions.setLoginChannel("GOOGLE"));
  await keepSignIn();
  expect(kept()).toEqual([]);
});
