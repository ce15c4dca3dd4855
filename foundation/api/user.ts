import type { ConsumerInfo } from "../store/records";
import { all, any, equal, like, noneOf } from "./filter";
import { type Envelope, get, type Page, patch, post, put } from "./http";
import type { PhoneBindingRequest } from "./oauth";
import { path } from "./path";

export interface ConsumerType {
  id: number;
  name?: string;
  /** "Private User", "Professional User" or "Corporate User". */
  description: string;
  country?: string;
}

/** An industry with its branches. */
export interface TradeRow {
  trade: string;
  subTrade: { id: number; subTrade: string }[];
}

interface Policies {
  tcInfos?: { reSigned?: boolean } | null;
  pnInfos?: { reSigned?: boolean } | null;
  smsInfos?: { acceptedFlag?: boolean } | null;
}

interface MemberInfos {
  /** The first is not used; then the points, then the Ambril points. */
  assetList?: { score?: number }[] | null;
  grade?: { name?: string; level?: number } | null;
}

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
  summaryInfo: { totalNum: number; systemNum: number; marketingNum: number; serviceNum: number };
}

export interface SellerRecord {
  id: number | string;
  type?: number | string;
  name: string;
  code?: string;
  phoneNumber?: string;
  businessRegistration?: string;
  address?: string;
  city?: string;
  state?: string;
}

interface CashTransactionQuery {
  page: number;
  perPage: number;
  /** In milliseconds since 1970. */
  dateTo: number;
  triggerEvent?: string;
  dependCondition?: number;
}

export const userApi = {
  /** Sends a one-time code to the phone. */
  getSocialCode: (request: Omit<PhoneBindingRequest, "verificationCode">) =>
    post("/user-service/v2/verification-code", request, { notNeedToken: true }),

  getUserInfo: () => get<Envelope<ConsumerInfo>>("/user-service/consumer/detail"),

  /** A refusal can come with a success status: look at `errorCode`. */
  updateUserInfo: (consumerId: number, consumer: Partial<ConsumerInfo>) =>
    put<Envelope<ConsumerInfo & { errorCode?: string | null }>>(
      path`/user-service/consumer/${consumerId}/in/update`,
      { ...consumer, registerFrom: "CONSUMER_APP" },
    ),

  getConsumerTypeListByCountry: (country: string) =>
    get<ConsumerType[]>(path`/user-service/external/findConsumerType/${country}/byCountry`),

  getTradeList: () => get<Envelope<TradeRow[]>>("/user-service/consumer/tradeList"),

  /** "A10009": the phone is blocked, "A10010": the member uses too many. */
  verifyMobileDevice: (device: {
    model: string;
    brand: string;
    os: string;
    imei: string;
    openId: string;
  }) => post<Envelope<string | null>>("/user-service/verify/mobileDevice", device),

  /** Tells the back end where to send the member's push messages. */
  updateToken: (openId: string, pushToken: string, device: string) =>
    get(path`/user-service/consumer/${openId}/${pushToken}/${device}/update`, {
      loggedAs: "/user-service/consumer/…/update",
    }),

  getPolicies: (consumerId: number) =>
    get<Envelope<Policies | null>>(path`/user-service/v2/consumers/${consumerId}/policies`),

  acceptTcAndPn: () => get("/user-service/consumer/accept/tcAndPn"),

  acceptTcAndPnWithType: (type: "TC" | "PRIVACY_NOTICE") =>
    put(path`/user-service/consumer/agreement/${type}/accept`),

  getMemberInfos: (consumerId: number) =>
    get<Envelope<MemberInfos | null>>(path`/user-service/consumer/${consumerId}/memberInfos`),

  monitorAbnormalBehavior: () =>
    get<Envelope<"BLOCK" | "WARNING" | "NORMAL" | "" | null>>(
      "/user-service/consumer/abnormal/report/analyze/result",
    ),

  /** True when the account has been deleted. */
  getDeletionStatus: (openId: string) =>
    get<Envelope<boolean>>(path`/user-service/v2/consumers/${openId}/deletion-status`),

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
    patch(path`/user-service/v2/serviceMessages/${messageId}`, change),

  searchSellerName: (country: string, text: string) =>
    get<Page<SellerRecord>>("/user-service/v2/sellers", {
      params: {
        q: all(
          equal("country", country),
          equal("isSubAccount", "N"),
          noneOf("status", [0, 4, 3, 6]),
          any(
            like("name", text),
            like("code", text),
            like("phoneNumber", text),
            like("businessRegistration", text),
          ),
        ),
        pageSize: 10,
        pageNumber: 0,
      },
    }),

  /** The member's link for inviting friends. */
  getNewShortUrl: (member: { mobile?: string; country: string; name?: string; language: string }) =>
    post<Envelope<string>>("/user-service/referral/shortUrl/generate", member),

  /** Sends the invitation to one phone number, digits only. */
  sendSms: (invitation: { mobileNumber: string; url: string; country: string }) =>
    post("/user-service/referral/sms", invitation),

  /** A PNG picture. */
  getMiniProgramQrCode: (code: { scene: string; page: string; is_hyaline: boolean }) =>
    post<ArrayBuffer>("/user-service/referral/miniProgram/referralCode", code, {
      notNeedToken: true,
      responseType: "arraybuffer",
    }),

  cashSummary: () => get<Envelope<number | null>>("/user-service/consumer/cash/reward/summary"),

  cashTransactions: <Row = unknown>(query: CashTransactionQuery) =>
    post<Page<Row>>("/user-service/consumer/cash/reward/transactions", query),

  getShortUrl: (request: object) => post("/user-service/referral/getShortUrl", request),

  getInvitee4ReferredByConsumer: () => get("/user-service/referral/getInvitee4ReferredByConsumer"),
};
