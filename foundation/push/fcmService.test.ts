import { beforeEach, expect, test, vi } from "vitest";

import type { Push, PushMessage } from "#/platform/push/contract";

import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import { loginActions } from "../store/slices/login";
import { FCMService } from "./fcmService";

const message: PushMessage = {
  title: "Sale",
  data: { id: 7, content: "<p>Pay here</p>", messageType: "SYSTEM", openFromNotification: "x" },
};

/** A phone whose messages the test sends. */
function phone(answers: Partial<Push> = {}) {
  const ends = vi.fn<() => void>();
  const send = {
    opened: [] as ((m: PushMessage) => void)[],
    received: [] as ((m: PushMessage) => void)[],
  };
  const tokenChanged: ((token: string) => void)[] = [];
  const push: Push = {
    isPermitted: async () => true,
    onReceivedInBackground: () => undefined,
    requestPermission: async () => false,
    deviceToken: async () => "token-1",
    giveUpToken: async () => undefined,
    subscribeToTopic: async () => undefined,
    unsubscribeFromTopic: async () => undefined,
    initialMessage: async () => null,
    onOpened: (listener) => (send.opened.push(listener), ends),
    onReceived: (listener) => (send.received.push(listener), ends),
    onTokenChanged: (listener) => (tokenChanged.push(listener), ends),
    ...answers,
  };
  return { push, send, tokenChanged, ends };
}

const settle = () => new Promise((resolve) => setTimeout(resolve));
const login = () => mainStore.getState().login;
const flips = () => {
  let count = 0;
  let last = login().recieveNotification;
  mainStore.subscribe(() => {
    if (login().recieveNotification !== last) count += 1;
    last = login().recieveNotification;
  });
  return () => count;
};

beforeEach(() => {
  vi.spyOn(console, "log").mockReturnValue();
  vi.spyOn(console, "warn").mockReturnValue();
  mainStore.dispatch(appActions.setNotificationMessage(null));
  mainStore.dispatch(appActions.setConsumerInfo(null));
  mainStore.dispatch(loginActions.setToken("secret"));
});

test("nothing reaches the store before the saved state is back", async () => {
  const { push } = phone({ initialMessage: async () => message });
  const tokens: string[] = [];
  let restored = () => {};
  const count = flips();
  new FCMService(push, mainStore, new Promise((resolve) => (restored = resolve))).register(
    (token) => tokens.push(token),
  );
  await settle();
  expect([tokens, count(), login().notificationMessage]).toEqual([[], 0, null]);

  restored();
  await settle();
  expect([tokens, count(), login().notificationMessage]).toEqual([
    ["token-1"],
    1,
    { id: 7, openFromNotification: false },
  ]);
});

test("of a tapped message only the id is stored, and that a member was logged in", async () => {
  const { push, send } = phone();
  mainStore.dispatch(loginActions.setConsumerInfo({ id: "1" } as unknown as ConsumerInfo));
  new FCMService(push, mainStore, Promise.resolve()).register(() => undefined);
  send.opened[0]!(message);
  await settle();
  expect(login().notificationMessage).toEqual({ id: 7, openFromNotification: true });
});

test("a start without a message signals once, and so does each message in the foreground", async () => {
  const { push, send } = phone();
  const count = flips();
  new FCMService(push, mainStore, Promise.resolve()).register(() => undefined);
  await settle();
  expect(count()).toBe(1);

  send.received[0]!(message);
  await settle();
  expect(count()).toBe(2);
  expect(login().notificationMessage).toBeNull();
});

test("after a refused permission the token is fetched all the same, and replaced when it changes", async () => {
  const { push, tokenChanged } = phone({ isPermitted: async () => false });
  const tokens: string[] = [];
  new FCMService(push, mainStore, Promise.resolve()).register((token) => tokens.push(token));
  await settle();
  tokenChanged[0]!("token-2");
  await settle();
  expect(tokens).toEqual(["token-1", "token-2"]);
});

test("a phone on which nobody is logged in gets no token", async () => {
  mainStore.dispatch(loginActions.setToken(""));
  const deviceToken = vi.fn<Push["deviceToken"]>(async () => "token-1");
  const { push, tokenChanged } = phone({ deviceToken });
  const tokens: string[] = [];
  new FCMService(push, mainStore, Promise.resolve()).register((token) => tokens.push(token));
  tokenChanged[0]!("token-2");
  await settle();
  expect([deviceToken.mock.calls, tokens]).toEqual([[], []]);
});

test("a second registration does not double what stays", async () => {
  const { push, send, ends } = phone();
  const service = new FCMService(push, mainStore, Promise.resolve());
  service.register(() => undefined);
  service.unRegister();
  service.register(() => undefined);
  expect([send.opened.length, send.received.length, ends.mock.calls.length]).toEqual([1, 2, 1]);
  await settle();
});
