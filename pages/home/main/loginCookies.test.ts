import { expect, test, vi } from "vitest";

import { keptCookies } from "#/foundation/identity/keptSignIns";
import { memberSession } from "#/foundation/session/memberSession";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { StoredCookie } from "#/platform/cookies/contract";

import { keepLoginCookies } from "./loginCookies";

/** What the web views hold. */
const phone = vi.hoisted(() => ({
  endWithApp: false,
  held: {} as Record<string, StoredCookie>,
  get: async () => phone.held,
  clearAll: async () => {},
}));
vi.mock("#/platform/cookies", () => ({ cookies: phone }));

const signIn = { KEYCLOAK_IDENTITY: { name: "KEYCLOAK_IDENTITY", value: "one" } };
const language = { language: { name: "language", value: "en" } };

test.each([
  ["ends with the app", true, signIn],
  ["outlives the app", false, language],
])("a social login whose sign-in %s, after a restart", async (_name, endWithApp, kept) => {
  mainStore.dispatch(appActions.setLoginChannel("GOOGLE"));
  mainStore.dispatch(appActions.setCiamLink("https://id.example/login"));
  phone.endWithApp = endWithApp;
  phone.held = signIn;
  await keepLoginCookies();
  phone.held = language;
  await keepLoginCookies();
  expect((await keptCookies.read())?.GOOGLE?.cookie).toEqual(kept);
});

test("a login that ends while its cookies are read keeps none", async () => {
  vi.spyOn(console, "log").mockReturnValue();
  const late = keepLoginCookies();
  memberSession.end("accountDeleted");
  await late;
  expect(await keptCookies.read()).toBeUndefined();
});
