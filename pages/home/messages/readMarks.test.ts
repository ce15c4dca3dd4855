import { beforeEach, expect, test, vi } from "vitest";

import { messageApi, type ServiceMessage } from "#/foundation/api/messages";
import { mainStore } from "#/foundation/store/mainStore";

import { loadMessages, markRead, storeUnread } from "./readMarks";

const list = vi.spyOn(messageApi, "getServiceMessageList");
const update = vi.spyOn(messageApi, "updateServiceMessage");

const message: ServiceMessage = {
  id: 1,
  status: "N",
  title: "",
  content: "",
  messageType: "SERVICE",
};
const load = () => loadMessages({ id: 1, country: "MY" }, { kind: "", page: 0, perPage: 20 });
const unread = () => {
  const { global, login } = mainStore.getState();
  return { badge: login.unreadMessageAmount, ...global.unreadList };
};

beforeEach(() => {
  storeUnread({ total: 2, marketing: 0, service: 1, system: 1 });
  list.mockReset().mockResolvedValue({ data: {} } as never);
});

test("the next list waits until the servers know what was read, and the tabs count it then", async () => {
  let reply: (value: never) => void = () => undefined;
  update.mockReturnValueOnce(
    new Promise<never>((resolve) => {
      reply = resolve;
    }),
  );
  markRead(message);
  const loaded = load();
  await new Promise(setImmediate);
  expect(list).not.toHaveBeenCalled();
  expect(unread()).toMatchObject({ badge: 1, total: 2, service: 1 });
  reply(undefined as never);
  await loaded;
  expect(list).toHaveBeenCalledOnce();
  expect(unread()).toMatchObject({ badge: 1, total: 1, service: 0 });
});

test("a mark that fails changes no count of the tabs and holds no list back", async () => {
  update.mockRejectedValueOnce(new Error("No answer."));
  markRead(message);
  await load();
  expect(unread()).toMatchObject({ badge: 1, total: 2, service: 1 });
});
