import { beforeEach, expect, test, vi } from "vitest";

import { loginApi } from "#/foundation/api/login";
import { setCookieInCiamPage } from "#/foundation/identity/cookies";
import { keptCookies } from "#/foundation/identity/keptSignIns";
import { memberSession } from "#/foundation/session/memberSession";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { StoredCookie } from "#/platform/cookies/contract";

import { keepSignIn, openLoginPage, reportOfFailure } from "./loginPage";

const service = "https://id.example";
const identity = { name: "KEYCLOAK_IDENTITY", value: "one", httpOnly: true, path: "/realms/a" };
const language = { name: "language", value: "en" };

/** The phone's store of cookies. */
const phone = vi.hoisted(() => ({
  held: {} as Record<string, StoredCookie>,
  set: vi.fn<(address: string, cookie: StoredCookie) => Promise<void>>(async () => {}),
  clearAll: vi.fn<() => Promise<void>>(async () => {}),
}));
vi.mock("#/platform/cookies", () => ({
  cookies: { ...phone, endWithApp: true, get: async () => phone.held },
}));

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, "log").mockReturnValue();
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
  memberSession.end("loggedOut");
  await late;
  expect(kept()).toEqual([]);

  mainStore.dispatch(appActions.setQuillonIdUrl(service));
  mainStore.dispatch(appActions.setLoginChannel("GOOGLE"));
  await keepSignIn();
  expect(kept()).toEqual([]);
});

const isOver = vi.fn<() => boolean>();
test.each([
  ["a member who logs in once more", "token", () => {}, [identity], 0],
  ["a visitor", "", () => {}, [], 1],
  ["a visitor who goes back meanwhile", "", () => isOver.mockReturnValue(true), [], 0],
  ["a member whose login ends meanwhile", "token", () => memberSession.end("loggedOut"), [], 2],
])("%s gets only their own sign-in", async (_who, token, meanwhile, given, cleared) => {
  isOver.mockReturnValue(false);
  await keptCookies.change(() => ({ GOOGLE: { cookie: { KEYCLOAK_IDENTITY: identity } } }));
  memberSession.renew({ accessToken: token, refreshToken: token });
  mainStore.dispatch(appActions.setLoginChannel("GOOGLE"));
  vi.spyOn(loginApi, "getCIAMLink").mockImplementation(async () => {
    meanwhile();
    return { data: { data: `${service}/login` } } as never;
  });
  await openLoginPage({ country: "MY" }, isOver);
  expect(phone.set.mock.calls.map(([, cookie]) => cookie)).toEqual(given);
  expect(phone.clearAll).toHaveBeenCalledTimes(cleared);
});

test("the report of a login page that did not load does not tell which sign-in it was", () => {
  const event = { url: `${service}/login?state=1`, title: "id.example/login?state=1" };
  expect(reportOfFailure({ ...event, statusCode: 500 })).toBe(
    `{"url":"${service}/login","title":"id.example/login","statusCode":500}`,
  );
});
