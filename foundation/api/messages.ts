import { all, equal } from "./filter";
import { type Envelope, get, type Page, patch, saving } from "./http";
import { path } from "./path";

export type MessageKind = "MARKETING" | "SERVICE" | "SYSTEM";

/** One text of a service message that is put in when the message is shown. */
export interface MessageConfig {
  actionType: string;
  /** The text to replace. */
  placeholder: string;
  destination?: string;
  params?: Record<string, unknown> | null;
}

export interface ServiceMessage {
  id: number | string;
  title: string;
  /** HTML. */
  content: string;
  messageType: MessageKind;
  /** The kind as the list filters it. */
  msgType?: MessageKind;
  /** "N": not read yet. */
  status: string;
  createDatetime?: number | string | null;
  configs?: MessageConfig[] | null;
}

interface MessageListQuery {
  country: string;
  userId: number;
  userType: string;
  /** Empty for all. */
  msgType: MessageKind | "";
  page: number;
  perPage: number;
  /** The app's own code of the language. */
  language: string;
}

interface MessagePage extends Page<ServiceMessage> {
  /** How many are unread. */
  summaryInfo?: { totalNum: number; systemNum: number; marketingNum: number; serviceNum: number };
}

export const messageApi = {
  getServiceMessageList: ({
    country,
    userId,
    userType,
    msgType,
    page,
    perPage,
    language,
  }: MessageListQuery) =>
    get<MessagePage>("/user-service/v2/serviceMessages", {
      params: {
        q: all(
          equal("country", country),
          equal("userId", userId),
          equal("userType", userType),
          ...(msgType ? [equal("msgType", msgType)] : []),
        ),
        clientType: "APP",
        pageNumber: page,
        pageSize: perPage,
      },
      headers: { "Accept-Language": language },
    }),

  getServiceMessage: (message: { messageId: number | string; country: string; language: string }) =>
    get<Envelope<ServiceMessage>>(path`/user-service/v2/serviceMessages/${message.messageId}`, {
      params: { q: equal("country", message.country), clientType: "APP" },
      headers: { "Accept-Language": message.language },
    }),

  updateServiceMessage: (messageId: number | string, change: { status: "Y" }) =>
    patch(path`/user-service/v2/serviceMessages/${messageId}`, change, saving),

  /** Tells the back end where to send the member's push messages. */
  updateToken: (openId: string, pushToken: string, device: string) =>
    get(path`/user-service/consumer/${openId}/${pushToken}/${device}/update`, {
      ...saving,
      loggedAs: "/user-service/consumer/…/update",
    }),
};
