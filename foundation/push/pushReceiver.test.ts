import { beforeEach, expect, test, vi } from "vitest";

import type { ConsumerInfo } from "../store/records";

/** A phone and its push service, which survive a restart of the app. */
const phone = vi.hoisted(() => ({
  disk: new Map<string, string>(),
  isOnline: true,
  token: 1,
  topics: new Set<string>(),
  returned: new Set<() => void>(),
}));
vi.mock("#/platform/keyValue", () => ({
  keyValue: {
    get: async (key: string) => phone.disk.get(key) ?? null,
    set: async (key: string, value: string) => void phone.disk.set(key, value),
    remove: async (key: string) => void phone.disk.delete(key),
  },
}));
vi.mock("#/platform/push", () => ({
  push: {
    async giveUpToken() {
      if (!phone.isOnline) throw new Error("The push service is out of reach.");
      phone.token++;
    },
    subscribeToTopic: async (topic: string) => void phone.topics.add(topic),
    unsubscribeFromTopic: async (topic: string) => void phone.topics.delete(topic),
  },
}));
vi.mock("#/platform/appState", () => ({ appState: { watch: () => () => {} } }));
vi.mock("#/platform/network", () => ({
  network: {
    watchReturn(returned: () => void) {
      phone.returned.add(returned);
      return () => phone.returned.delete(returned);
    },
  },
}));

const amir = { id: 1, country: "MY", consumerTypeId: 2 } as ConsumerInfo;
const ana = { id: 2, country: "BR", consumerTypeId: 5 } as ConsumerInfo;

async function startApp() {
  vi.resetModules();
  return import("./pushReceiver");
}
const settle = () => new Promise((resolve) => setTimeout(resolve));
function goOnline() {
  phone.isOnline = true;
  for (const returned of phone.returned) returned();
}

beforeEach(() => {
  vi.spyOn(console, "log").mockReturnValue();
  phone.disk.clear();
  Object.assign(phone, { isOnline: true, token: 1, topics: new Set() });
});

test("the phone gets another token and leaves the topics when a login ends, not when it goes on", async () => {
  const { joinTopics, receiveMessagesOf } = await startApp();
  await receiveMessagesOf(null);
  await receiveMessagesOf(amir);
  joinTopics(amir);
  expect(phone.topics).toEqual(new Set(["MY_CONSUMER_2", "MY_CONSUMER"]));
  // The member has changed their type and logs in once more.
  await receiveMessagesOf({ ...amir, consumerTypeId: 3 });
  expect(phone.token).toBe(1);
  await receiveMessagesOf(null);
  expect(phone).toMatchObject({ token: 2, topics: new Set() });
});

test("without a network the next member waits until the last one's token is given up", async () => {
  const { receiveMessagesOf } = await startApp();
  await receiveMessagesOf(amir);
  phone.isOnline = false;
  void receiveMessagesOf(null);
  const isReady = vi.fn<() => void>();
  void receiveMessagesOf(ana).then(isReady);
  await settle();
  expect(isReady).not.toHaveBeenCalled();
  goOnline();
  await vi.waitFor(() => expect(isReady).toHaveBeenCalledOnce());
  expect(phone.token).toBe(2);
  expect(phone.returned.size).toBe(0);
});

test.each(["{broken", "{}", "5"])(
  "the next member waits for another token when the record of the last one is %s",
  async (record) => {
    phone.disk.set("pushReceiver", record);
    const { receiveMessagesOf } = await startApp();
    await receiveMessagesOf(ana);
    expect(phone.token).toBe(2);
    expect(phone.disk.get("pushReceiver")).toContain('"memberId":2');
  },
);

test.each([
  ["nobody is logged in", null],
  ["somebody else is", ana],
])("what a restart interrupts is done when %s after it", async (_who, member) => {
  const first = await startApp();
  await first.receiveMessagesOf(amir);
  phone.isOnline = false;
  void first.receiveMessagesOf(null);
  await settle();

  const second = await startApp();
  phone.returned.clear();
  phone.isOnline = true;
  await second.receiveMessagesOf(member);
  expect(phone.token).toBe(2);
  await second.receiveMessagesOf(member);
  expect(phone.token).toBe(2);
});
