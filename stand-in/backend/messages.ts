import type { Message } from "./records";
import { type Call, data, done, refused, rows, type Service, text, wanted } from "./service";

function inboxOf({ world, member }: Call): Message[] {
  return world.messages
    .filter(({ userId }) => userId === member.consumer.id)
    .sort((a, b) => b.createDatetime - a.createDatetime);
}

function unread(messages: Message[]) {
  const of = (type?: Message["messageType"]) =>
    messages.filter(({ status, messageType }) => status === "N" && (!type || type === messageType))
      .length;
  return {
    totalNum: of(),
    systemNum: of("SYSTEM"),
    marketingNum: of("MARKETING"),
    serviceNum: of("SERVICE"),
  };
}

// The list filters by one field, and the pages read the other.
const shown = (message: Message) => ({ ...message, msgType: message.messageType });

export const messageService: Service = {
  "GET /user-service/consumer/:openId/:pushToken/:device/update": ({ member, path }) => {
    member.pushToken = path["pushToken"] ?? "";
    return done;
  },
  "GET /user-service/v2/serviceMessages": (call) => {
    const all = inboxOf(call);
    const type = wanted(call.query["q"] ?? "", "msgType");
    const size = Number(call.query["pageSize"] ?? 20);
    const first = Number(call.query["pageNumber"] ?? 0) * size;
    const chosen = all.filter(({ messageType }) => !type || messageType === type);
    return rows(chosen.slice(first, first + size).map(shown), { summaryInfo: unread(all) });
  },
  "GET /user-service/v2/serviceMessages/:id": (call) => {
    const message = inboxOf(call).find(({ id }) => String(id) === call.path["id"]);
    return message ? data(shown(message)) : refused(404, "GET_SERVICE_MESSAGE_FAILED");
  },
  "PATCH /user-service/v2/serviceMessages/:id": (call) => {
    const message = inboxOf(call).find(({ id }) => String(id) === call.path["id"]);
    if (!message) return refused(404, "GET_SERVICE_MESSAGE_FAILED");
    message.status = text(call.body, "status") === "Y" ? "Y" : "N";
    return done;
  },
};
