import { beforeEach, expect, test, vi } from "vitest";

import { messageApi, type ServiceMessage } from "#/foundation/api/messages";
import { mainStore } from "#/foundation/store/mainStore";

import { loadMessages, markRead, storeUnread } from "./readMarks";

const member = { id: 1, country: "MY" };
const first = { kind: "", page: 0, perPage: 20 } as const;
const aMessage = (id: number, status = "N"): ServiceMessage => ({
  id,
  status,
  title: "",
  content: "",
  messageType: "SERVICE",
});
const counts = (serviceNum: number, systemNum = 1) => ({
  totalNum: serviceNum + systemNum,
  marketingNum: 0,
  serviceNum,
  systemNum,
});

type List = Awaited<ReturnType<typeof messageApi.getServiceMessageList>>;

function held<Reply>() {
  let reply: (value: Reply) => void = () => undefined;
  let fail: () => void = () => undefined;
  const promise = new Promise<Reply>((resolve, reject) => {
    reply = resolve;
    fail = () => reject(new Error("No answer."));
  });
  return { promise, reply, fail };
}

/** Loads the inbox with this answer of the servers, and gives the status of each message. */
async function load(dataList: ServiceMessage[], summaryInfo: ReturnType<typeof counts>) {
  vi.spyOn(messageApi, "getServiceMessageList").mockResolvedValue({
    data: { dataList, summaryInfo },
  } as List);
  const { messages, unread } = await loadMessages(member, first);
  if (unread) storeUnread(unread);
  return messages.map(({ status }) => status);
}

const badge = () => mainStore.getState().login.unreadMessageAmount;
const unread = () => mainStore.getState().global.unreadList;

beforeEach(() => {
  vi.restoreAllMocks();
  mainStore.dispatch({ type: "USER_LOGOUT" });
});

test("a message stays read, in all counts too, until the servers know of it", async () => {
  await load([aMessage(1), aMessage(2)], counts(2));
  const mark = held<never>();
  vi.spyOn(messageApi, "updateServiceMessage").mockReturnValue(mark.promise);
  const marked = markRead(aMessage(1));
  expect(badge()).toBe(2);

  expect(await load([aMessage(1), aMessage(2)], counts(2))).toEqual(["Y", "N"]);
  expect(unread()).toMatchObject({ total: 2, service: 1, system: 1 });
  // The servers know of it, but their reply to the app is still missing.
  await load([aMessage(1, "Y"), aMessage(2)], counts(1));
  expect(unread()).toMatchObject({ total: 2, service: 1 });
  expect(badge()).toBe(2);

  const old = held<List>();
  vi.spyOn(messageApi, "getServiceMessageList").mockReturnValue(old.promise);
  const loaded = loadMessages(member, first);
  await new Promise((resolve) => setTimeout(resolve, 2));
  mark.reply(undefined as never);
  await marked;
  old.reply({ data: { dataList: [aMessage(1)], summaryInfo: counts(2) } } as List);
  expect(await loaded).toMatchObject({ messages: [{ status: "Y" }], unread: { total: 2 } });

  await new Promise((resolve) => setTimeout(resolve, 2));
  await load([aMessage(3), aMessage(1, "Y"), aMessage(2)], counts(2));
  expect(unread()).toMatchObject({ total: 3, service: 2 });
});

test("a message whose mark was lost is unread again at the next load", async () => {
  await load([aMessage(4)], counts(1));
  vi.spyOn(messageApi, "updateServiceMessage").mockRejectedValue(new Error("No answer."));
  await markRead(aMessage(4));
  expect(await load([aMessage(4)], counts(1))).toEqual(["N"]);
  expect(badge()).toBe(2);
});
