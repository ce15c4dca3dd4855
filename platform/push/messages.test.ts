import { beforeEach, expect, test, vi } from "vitest";

import type { AppStateName } from "../appState/contract";
import { notifications as onAndroid } from "../notifications/index.android";
import { notifications } from "../notifications/index.ios";
import { push } from "./index.android";

/** The phone's notifications. */
const phone = vi.hoisted(() => ({
  state: "active" as AppStateName,
  changed: (_state: AppStateName) => {},
  tapped: null as object | null,
  tap: (_response: object) => {},
  badge: 0,
  runTask: async () => {},
  refusal: "",
  questions: 0,
}));
vi.mock("expo-notifications", () => ({
  getLastNotificationResponse: () => phone.tapped,
  getLastNotificationResponseAsync: async () => phone.tapped,
  addNotificationResponseReceivedListener: (listener: typeof phone.tap) => {
    phone.tap = listener;
    return { remove: () => {} };
  },
  setNotificationHandler: () => {},
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  async requestPermissionsAsync() {
    phone.questions++;
    await new Promise((resolve) => setTimeout(resolve));
    return { granted: false };
  },
  registerTaskAsync: async () => null,
  unregisterForNotificationsAsync: async () => {
    if (phone.refusal) throw Object.assign(new Error("No token."), { code: phone.refusal });
  },
  getBadgeCountAsync: async () => phone.badge,
  setBadgeCountAsync: async (count: number) => (phone.badge = count),
}));
vi.mock("expo-task-manager", () => ({
  defineTask: (_name: string, task: typeof phone.runTask) => {
    phone.runTask = task;
  },
}));
vi.mock("../appState", () => ({
  appState: {
    current: () => phone.state,
    watch(changed: typeof phone.changed) {
      phone.changed = changed;
      return () => {};
    },
  },
}));

const response = (date: number, trigger: object, data: object | null) => ({
  notification: {
    date,
    request: { identifier: "sale", trigger, content: { title: "Sale", body: "Today", data } },
  },
});
const record = { id: "7", messageType: "SYSTEM" };

beforeEach(() => {
  phone.state = "active";
  phone.tapped = null;
});

test.each([
  [
    "an iPhone",
    { type: "push", payload: { aps: { alert: { title: "Sale" }, badge: 2 }, ...record } },
    null,
  ],
  ["an Android phone that showed it", { type: "push", remoteMessage: { data: record } }, {}],
  ["an Android phone", { type: "push", remoteMessage: { data: {} } }, record],
])("a message tapped on %s has the back end's record", async (_name, trigger, data) => {
  phone.tapped = response(1, trigger, data);
  const message = { title: "Sale", body: "Today", data: record };
  expect(await push.initialMessage()).toEqual(message);

  const opened: object[] = [];
  push.onOpened((each) => opened.push(each));
  phone.tap(phone.tapped);
  expect(opened).toEqual([]);
  phone.tap(response(2, trigger, data));
  expect(opened).toEqual([message]);
});

test("a message counts as received in the background only while the app is not in front", async () => {
  const heard = vi.fn<() => void>();
  push.onReceivedInBackground(heard);
  await phone.runTask();
  expect(heard).not.toHaveBeenCalled();
  phone.state = "background";
  await phone.runTask();
  expect(heard).toHaveBeenCalledOnce();
});

test("a member who refuses notifications at the start is not asked again at once", async () => {
  phone.questions = 0;
  onAndroid.configure(() => {});
  expect(await push.requestPermission()).toBe(false);
  expect(phone.questions).toBe(1);
});

test("only a token that exists has to be given up", async () => {
  phone.refusal = "E_REGISTRATION_FAILED";
  await push.giveUpToken();
  phone.refusal = "E_UNREGISTER_FOR_NOTIFICATIONS_FAILED";
  await expect(push.giveUpToken()).rejects.toThrow("No token.");
});

test("the badge is cleared when the member opens the app, not when a message starts it", async () => {
  phone.badge = 2;
  phone.state = "background";
  notifications.configure(() => {});
  await new Promise((resolve) => setTimeout(resolve));
  expect(phone.badge).toBe(2);

  phone.state = "active";
  phone.changed("active");
  await vi.waitFor(() => expect(phone.badge).toBe(0));
});
