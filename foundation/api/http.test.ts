import { inspect } from "node:util";

import { afterEach, beforeEach, describe, expect, type MockInstance, test, vi } from "vitest";

import { NoReplyFailure } from "#/common/http/sendRequest";
import { showAlert } from "#/common/overlays/alert";
import { ConnectivityModule } from "#/connectivity-module";

import { dynamicToastInfo } from "../feedback/toast";
import { rootNavigation } from "../navigation/rootNavigation";
import { memberSession } from "../session/memberSession";
import { mainStore } from "../store/mainStore";
import { countryApi } from "./countries";
import { giftApi } from "./gifts";
import { ApiFailure, get, post, saving, unlessRefused } from "./http";
import { memberApi } from "./member";
import { messageApi } from "./messages";
import type { ShippingAddress } from "./shippingAddresses";
import { showFailure } from "./showFailure";
import { walletApi } from "./wallet";

vi.mock("#/common/overlays/alert", () => ({ showAlert: vi.fn<() => void>() }));
vi.mock("../feedback/toast", () => ({ dynamicToastInfo: vi.fn<() => void>() }));

const now = Date.UTC(2027, 0, 4, 12);
const tokenEndingIn = (seconds: number, name = "token") => {
  const part = (record: object) => btoa(JSON.stringify(record));
  return `${part({ alg: "none" })}.${part({ exp: now / 1000 + seconds, name })}.x`;
};
const newToken = tokenEndingIn(3600, "new");

const refreshPath = "/oauth-service/oauth/ca/refreshToken";
const renewed = { data: { access_token: newToken, refresh_token: "refresh-2" } };

type Answer = (path: string) => Response | Promise<Response>;
const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

/** The back end: answers, and remembers path and token of every call in the order they came. */
let calls: { path: string; authorization: string | undefined }[];
let answers: Record<string, Answer>;

const logged: unknown[][] = [];
const refused = vi.fn<() => void>();
memberSession.onRefused(refused);
let navigate: MockInstance;
let moduleLogin: MockInstance;

beforeEach(() => {
  vi.useFakeTimers({ now });
  calls = [];
  answers = { [refreshPath]: () => json(renewed) };
  vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
    const path = new URL(address).pathname.replace("/api", "");
    calls.push({ path, authorization: (init.headers as Record<string, string>)["Authorization"] });
    const stopped = new Promise<never>((_resolve, reject) => {
      init.signal?.addEventListener("abort", () => {
        reject(new DOMException("stopped", "AbortError"));
      });
    });
    return Promise.race([answers[path]?.(path) ?? json({ data: path }), stopped]);
  });
  for (const level of ["log", "warn", "error"] as const) {
    vi.spyOn(console, level).mockImplementation((...line) => void logged.push(line));
  }
  navigate = vi.spyOn(rootNavigation, "navigate");
  moduleLogin = vi.spyOn(ConnectivityModule, "login");
  mainStore.dispatch({ type: "USER_LOGOUT" });
  logIn(tokenEndingIn(3600), "refresh-1");
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.mocked(showAlert).mockClear();
  refused.mockClear();
});

const logIn = (accessToken: string, refreshToken: string) =>
  memberSession.begin({ accessToken, refreshToken }, 1);

const login = () => mainStore.getState().login;
const outcome = (call: Promise<unknown>) =>
  call.then(
    () => "done",
    (failure: unknown) => failure,
  );

describe("the member's token", () => {
  test.each([
    ["with 180 s left is used", 180, ["/a"]],
    ["with less is renewed first", 179.5, [refreshPath, "/a"]],
    ["is renewed when it has run out", -5, [refreshPath, "/a"]],
  ])("%s", async (_name, seconds, paths) => {
    logIn(tokenEndingIn(seconds), "refresh-1");
    await get("/a");
    expect(calls.map(({ path }) => path)).toEqual(paths);
  });

  test("is renewed when it has run out by the server's clock alone", async () => {
    const old = `Bearer ${login().token}`;
    const headers = { Date: new Date(now + 7200_000).toUTCString() };
    answers["/a"] = () =>
      calls.at(-1)?.authorization === old
        ? new Response("{}", { status: 401, headers })
        : json({ data: "done" });
    expect(await Promise.all([get("/a"), get("/a")])).toMatchObject([
      { status: 200 },
      { status: 200 },
    ]);
    expect(calls.filter(({ path }) => path === refreshPath)).toHaveLength(1);
    expect(refused).not.toHaveBeenCalled();
  });

  test.each([
    ["while another call renews it", ["/slow", refreshPath]],
    ["after another call has renewed it", [refreshPath, "/slow"]],
  ])("can be refused %s", async (_name, order) => {
    logIn(tokenEndingIn(200), "refresh-1");
    const held = new Map<string, (reply: Response) => void>();
    answers["/slow"] = answers[refreshPath] = (path) =>
      new Promise((resolve) => held.set(path, resolve));
    const slow = get("/slow");
    await vi.advanceTimersByTimeAsync(30_000);
    const next = get("/next");
    await vi.advanceTimersByTimeAsync(0);
    delete answers["/slow"];

    for (const path of order) {
      held.get(path)?.(path === refreshPath ? json(renewed) : json({}, 401));
      await vi.advanceTimersByTimeAsync(0);
    }
    expect(await Promise.all([slow, next])).toMatchObject([{ status: 200 }, { status: 200 }]);
    expect(refused).not.toHaveBeenCalled();
  });

  test("can be replaced again and again on a phone whose clock is ahead, and the login stays", async () => {
    const headers = { Date: new Date(now).toUTCString() };
    vi.setSystemTime(now + 7200_000);
    let renewals = 0;
    answers[refreshPath] = () =>
      json({ data: { access_token: tokenEndingIn(3600, `${++renewals}`) } });
    let refuse = () => {};
    answers["/slow"] = () =>
      new Promise((resolve) => {
        refuse = () => resolve(new Response("{}", { status: 401, headers }));
      });
    const slow = outcome(get("/slow"));
    for (const path of ["/next", "/last"]) {
      await vi.advanceTimersByTimeAsync(0);
      await get(path);
      refuse();
    }
    expect(await slow).toMatchObject({ status: 401, isTold: false });
    expect(calls.filter(({ path }) => path === "/slow")).toHaveLength(2);
    expect(refused).not.toHaveBeenCalled();
  });

  test("that cannot be read is renewed", async () => {
    logIn("no token", "refresh-1");
    await get("/a");
    expect(calls.at(-1)).toEqual({ path: "/a", authorization: `Bearer ${newToken}` });
  });

  test("can be renewed again when no new refresh token came with it", async () => {
    logIn(tokenEndingIn(100), "refresh-1");
    answers[refreshPath] = () => json({ data: { access_token: newToken } });
    await get("/a");
    expect(login()).toMatchObject({ token: newToken, refreshToken: "refresh-1" });
  });

  test("is renewed once for three calls, which then go out in their order, the one that asked last", async () => {
    logIn(tokenEndingIn(100), "refresh-1");
    const replies = await Promise.all([get("/first"), post("/second", {}), get("/third")]);

    expect(replies.map(({ status }) => status)).toEqual([200, 200, 200]);
    const authorization = `Bearer ${newToken}`;
    expect(calls).toEqual([
      { path: refreshPath, authorization: undefined },
      { path: "/second", authorization },
      { path: "/third", authorization },
      { path: "/first", authorization },
    ]);
    expect(login()).toMatchObject({ token: newToken, refreshToken: "refresh-2" });
    expect(moduleLogin).toHaveBeenLastCalledWith({ token: newToken });
    expect(mainStore.getState().common.isRefreshingToken).toBe(false);
  });

  test("does not hold up a call that needs none", async () => {
    logIn(tokenEndingIn(-5), "refresh-1");
    await get("/open", { notNeedToken: true });
    expect(calls).toEqual([{ path: "/open", authorization: undefined }]);
  });

  test.each<[string, Answer]>([
    ["is refused", () => json({}, 400)],
    ["is refused for want of a login", () => json({}, 401)],
    ["brings no token", () => json({ data: {} })],
  ])("when its renewal %s, the login ends, once", async (_name, answer) => {
    logIn(tokenEndingIn(100), "refresh-1");
    answers[refreshPath] = answer;
    const ends = await Promise.all([get("/a"), get("/b"), get("/c")].map(outcome));

    for (const failure of ends) showFailure(failure);
    expect(dynamicToastInfo).not.toHaveBeenCalled();
    expect(calls.map(({ path }) => path)).toEqual([refreshPath]);
    expect(mainStore.getState()).toMatchObject({
      login: { token: "", refreshToken: "" },
      common: { isRefreshingToken: false },
    });
    expect(refused).toHaveBeenCalledOnce();
  });

  test.each<[string, Answer, unknown]>([
    ["meets a server in trouble", () => json({}, 500), ApiFailure],
    ["meets a busy gateway", () => json({}, 429), ApiFailure],
    ["finds no server during a deployment", () => json({}, 404), ApiFailure],
    ["does not reach the back end", () => Promise.reject(new TypeError("offline")), NoReplyFailure],
    ["meets a network's own login page", () => new Response("<html>"), NoReplyFailure],
    ["has an empty answer", () => new Response(""), NoReplyFailure],
    ["gets no answer in time", () => new Promise(() => {}), NoReplyFailure],
  ])("when its renewal %s, no call hangs and the login stays", async (_name, answer, failure) => {
    logIn(tokenEndingIn(100), "refresh-1");
    answers[refreshPath] = answer;
    const ends = Promise.all([get("/a"), get("/b"), get("/c")].map(outcome));
    await vi.advanceTimersByTimeAsync(60_000);

    expect(await ends).toEqual([expect.any(failure), expect.any(failure), expect.any(failure)]);
    expect(calls.map(({ path }) => path)).toEqual([refreshPath]);
    expect(login().refreshToken).toBe("refresh-1");
    expect(mainStore.getState().common.isRefreshingToken).toBe(false);
    expect(refused).not.toHaveBeenCalled();
  });

  test.each<[string, Response]>([
    ["brings a new one", json(renewed)],
    ["fails", json({}, 500)],
    ["is refused", json({}, 401)],
  ])("is left alone when its renewal %s after a logout and a new login", async (_name, late) => {
    logIn(tokenEndingIn(100), "refresh-1");
    let answer = (_reply: Response) => {};
    answers[refreshPath] = () => new Promise((resolve) => (answer = resolve));
    const ends = Promise.all([get("/a"), get("/b")].map(outcome));
    await vi.advanceTimersByTimeAsync(0);

    memberSession.end("loggedOut");
    const another = tokenEndingIn(3600, "another");
    logIn(another, "refresh-another");
    answer(late);

    expect(await ends).toEqual([expect.any(Error), expect.any(Error)]);
    expect(login()).toMatchObject({ token: another, refreshToken: "refresh-another" });
    await get("/c");
    expect(calls.at(-1)).toEqual({ path: "/c", authorization: `Bearer ${another}` });
  });
});

describe("a refused call", () => {
  test("of the last member is not sent again as the next one", async () => {
    answers["/order"] = () => json({}, 401);
    const order = outcome(post("/order", {}));
    memberSession.end("loggedOut");
    logIn(tokenEndingIn(3600, "another"), "refresh-another");
    expect(await order).toMatchObject({ status: 401, isTold: false });
    expect(calls).toHaveLength(1);
    expect(login().refreshToken).toBe("refresh-another");
  });

  test("for want of a login ends it once", async () => {
    answers["/a"] = answers["/b"] = () => json({}, 401);
    const ends = await Promise.all([get("/a"), get("/b")].map(outcome));

    expect(ends).toEqual([expect.objectContaining({ status: 401 }), expect.any(ApiFailure)]);
    expect(login()).toMatchObject({ token: "", refreshToken: "" });
    expect(refused).toHaveBeenCalledOnce();
  });

  test("for an account that must move opens its page and keeps the login", async () => {
    answers["/a"] = () => json({ error_description: "A10032" }, 401);
    expect(await outcome(get("/a"))).toMatchObject({
      status: 401,
      data: { error_description: "A10032" },
    });
    expect(navigate).toHaveBeenCalledExactlyOnceWith("MigrationPage");
    expect(login().refreshToken).toBe("refresh-1");
  });

  test("for servers in trouble opens one alert at a time, and none for calls that come again", async () => {
    const code = "COM00056";
    answers["/a"] = () => json({ code }, 403);
    expect(await outcome(post("/a", {}, { isSilent: true }))).toMatchObject({ isTold: false });
    expect(showAlert).not.toHaveBeenCalled();
    const [failure] = await Promise.all([get("/a"), get("/a")].map(outcome));
    expect(failure).toMatchObject({ status: 403, data: { code } });
    // Callers log it as it is.
    expect(inspect(failure)).not.toContain(code);
    expect(showAlert).toHaveBeenCalledOnce();
    vi.mocked(showAlert).mock.lastCall?.[0].buttons[0]?.onPress?.();
    await outcome(get("/a"));
    expect(showAlert).toHaveBeenCalledTimes(2);

    answers["/a"] = () => json({ code: "COM00001" }, 403);
    await outcome(get("/a"));
    expect(showAlert).toHaveBeenCalledTimes(2);
  });

  const reason = { messageList: [{ content: "PRODUCT_NOT_FOUND" }] };
  test.each<[string, Response, unknown]>([
    ["with a reason", json(reason, 404), undefined],
    ["of a gateway", json({}, 404), expect.any(ApiFailure)],
    ["of a server in trouble", json(reason, 500), expect.any(ApiFailure)],
  ])("%s answers a question or leaves it open", async (_name, refusal, expected) => {
    answers["/a"] = () => refusal;
    expect(await unlessRefused(get("/a")).catch((failure: unknown) => failure)).toEqual(expected);
  });
});

test.each([
  [200, " "],
  [200, "null"],
  [200, "{}"],
  [204, null],
])(
  "an answer with status %d and the text %j is one only to a call that saves",
  async (status, text) => {
    answers["/a"] = () => new Response(text, { status });
    expect(await outcome(post("/a", {}))).toBeInstanceOf(NoReplyFailure);
    expect(await post("/a", {}, saving)).toMatchObject({ status, data: {} });
  },
);

test("a phone may repeat questions by itself when the connection is lost, but no order", async () => {
  const send = vi.spyOn(globalThis, "fetch");
  await giftApi.getGiftType("CONSUMER", 1);
  const address = { shippingUserName: "Ana", flag: 1 } as ShippingAddress;
  await giftApi.createOrder({ ...address, giftId: 1, quantity: 1 });
  await walletApi.createCashbackOrder({
    amount: 100,
    orderUserType: "CONSUMER",
    otp: "123456",
    payWay: "UPI",
    virtualAddress: "ana@bank",
  });
  expect(send.mock.calls.map(([, init]) => init?.redirect)).toEqual(["follow", "error", "error"]);
});

test("a failed call is logged without the secret in its path", async () => {
  vi.spyOn(globalThis, "fetch").mockImplementation(async () => json({}, 500));
  const before = logged.length;
  await outcome(messageApi.updateToken("open-1", "push-1", "phone"));
  await outcome(memberApi.getGst("27ABCDE1234F1Z5", "0"));
  await outcome(countryApi.getLocation(3.139, 101.6869));
  expect(logged.slice(before)).toEqual([
    ["GET /user-service/consumer/…/update: 500 "],
    ["GET /masterdata-service/gst/verify/…: 500 "],
    ["GET /masterdata-service/external/getLocation/…: 500 "],
  ]);
});

test("no log line of these cases holds a token", () => {
  expect(logged.length).toBeGreaterThan(10);
  const lines = inspect(logged, { depth: null });
  for (const secret of ["refresh-1", "refresh-2", newToken, "Bearer"])
    expect(lines).not.toContain(secret);
});
