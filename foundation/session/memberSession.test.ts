import { beforeEach, expect, test, vi } from "vitest";

import { ConnectivityModule } from "#/connectivity-module";
import { cookies } from "#/platform/cookies";

import { setCookie, whenCookiesAreCleared } from "../identity/cookies";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import { type EndReason, memberSession } from "./memberSession";

const refused = vi.fn<() => void>();
memberSession.onRefused(refused);
/** What the tools' part of the app goes by. */
let toolsToken = "";
vi.spyOn(ConnectivityModule, "login").mockImplementation((login) => (toolsToken = login.token));
vi.spyOn(ConnectivityModule, "logout").mockImplementation(() => (toolsToken = ""));

const begin = (name: string) => () =>
  memberSession.begin({ accessToken: name, refreshToken: `${name} again` }, 1);
const end = (reason: EndReason) => () => memberSession.end(reason);
const prepare = () => memberSession.prepare();

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  mainStore.dispatch({ type: "USER_LOGOUT" });
  prepare();
  vi.clearAllMocks();
});

test.each<[string, (() => void)[], { token: string; told: number }]>([
  ["calls refused in a row", [end("refused"), end("refused")], { token: "", told: 1 }],
  ["a call refused after a logout", [end("loggedOut"), end("refused")], { token: "", told: 0 }],
  [
    "a member refused right after the login, like the one before",
    [end("refused"), begin("Ana"), end("refused")],
    { token: "", told: 2 },
  ],
  [
    "a visitor's call refused on the way to the next login",
    [end("loggedOut"), prepare, end("refused")],
    { token: "", told: 1 },
  ],
  ["another member after a logout", [end("loggedOut"), begin("Ana")], { token: "Ana", told: 0 }],
  ["a deleted account", [end("accountDeleted")], { token: "", told: 0 }],
  ["a login too old at the start", [end("expired")], { token: "", told: 0 }],
])("%s", (_name, steps, { token, told }) => {
  begin("Amir")();
  mainStore.dispatch(appActions.setAppLanguage("pt"));
  for (const step of steps) step();

  const { login, common } = mainStore.getState();
  expect(login).toMatchObject({ token, refreshToken: token && `${token} again` });
  expect(common.appLanguage).toBe("pt");
  expect(refused).toHaveBeenCalledTimes(told);
  expect(toolsToken).toBe(token);
});

test.each([
  ["the same member", 1, 3, ["identity", "network"]],
  ["another member", 2, 0, ["identity"]],
])("%s logs in without a logout", async (_name, memberId, unread, held) => {
  const page = "https://id.example/login";
  begin("Amir")();
  const member = { id: 1, country: "MY" } as ConsumerInfo;
  mainStore.dispatch(appActions.setConsumerInfo(member));
  mainStore.dispatch(appActions.setUnreadMessageAmount(3));
  mainStore.dispatch(appActions.setCiamLink(page));
  /** The cookies of the web views: of the identity service, and of a social network. */
  const phone = new Map([
    ["identity", page],
    ["network", "https://network.example"],
  ]);
  vi.spyOn(cookies, "get").mockImplementation(async (address) =>
    Object.fromEntries(
      [...phone].flatMap(([name, of]) => (of === address ? [[name, { name, value: "" }]] : [])),
    ),
  );
  vi.spyOn(cookies, "set").mockImplementation(
    async (address, { name }) => void phone.set(name, address),
  );
  vi.spyOn(cookies, "clearAll").mockImplementation(async () => phone.clear());

  memberSession.begin({ accessToken: "new", refreshToken: "new again" }, memberId);
  expect(mainStore.getState().login).toMatchObject({ token: "new", unreadMessageAmount: unread });
  await whenCookiesAreCleared();
  expect([...phone.keys()]).toEqual(held);
});

test("a login that begins at once keeps its cookies", async () => {
  let clear = () => {};
  vi.spyOn(cookies, "clearAll").mockReturnValueOnce(new Promise((resolve) => (clear = resolve)));
  const set = vi.spyOn(cookies, "set");
  memberSession.end("loggedOut");
  memberSession.end("loggedOut");
  const handedOver = setCookie("https://id.example", [{ name: "language", value: "en" }]);
  await new Promise(setImmediate);
  expect(set).not.toHaveBeenCalled();
  clear();
  await handedOver;
  expect(set).toHaveBeenCalledOnce();
});
