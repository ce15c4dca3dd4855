import type { Refusable } from "./gifts";
import { del, type Envelope, get, ordering, type Page, post, put, saving } from "./http";
import { path, query } from "./path";
import { pointsApi, type RewardRecord } from "./points";

export interface CashTransactionQuery {
  page: number;
  perPage: number;
  /** In milliseconds since 1970. */
  dateTo: number;
  triggerEvent?: string;
  dependCondition?: number;
}

/** In rupees; all absent for a member without any cash. */
export interface CashStatistics {
  balanceAmount?: number | string;
  /** Withdrawals under way. */
  processingAmount?: number | string;
  /** Paid out. */
  consumedAmount?: number | string;
  frozenAmount?: number | string;
}

/** A change of the cash that is paid out as red packets. */
export interface RedPacket extends RewardRecord {
  redPackStatus?: string | null;
  redPackStatusValue?: number | null;
  rewardChannel?: string | null;
}

/** An account that the member can be paid on. */
export interface PaymentLink {
  /** A UPI address, as in "name@handle", or the phone number of a Paytm account. */
  paymentLinkId: string;
  /** "UPI" for an address. */
  paymentLinkType: string;
}

type LinkType = "UPI" | "CELLPHONE";

interface LinkRequest {
  country: "IN";
  mobileNumber: string;
  upi: string;
  userType: "CONSUMER";
}

interface CashbackOrder {
  /** In whole rupees. */
  amount: number;
  orderUserType: "CONSUMER";
  /** One-time code. */
  otp: string;
  payWay: string;
  virtualAddress: string;
}

const pay = "/campaign-service/pay";

export const walletApi = {
  getCashesStatistics: (query: { userCategory: "CONSUMER"; country: string }) =>
    post<Envelope<CashStatistics | null>>(
      "/report-service/campaignReport/participated/cashes/byUser",
      query,
    ),

  getRewards: (query: object) =>
    post("/report-service/campaignReport/participated/all", query, { timeout: 5000 }),

  /** With the reward type "CASH_REWARD". */
  getRewardsPageable: pointsApi.participated,

  createCashbackOrder: (order: CashbackOrder) =>
    post<Envelope<Refusable | null>>("/campaign-service/cashback/order/create", order, {
      ...ordering,
      timeout: 15_000,
    }),

  /** In rupees. */
  consumedToday: () =>
    get<Envelope<number | string | null>>(
      "/campaign-service/cashback/order/CONSUMER/consumed/today",
      { timeout: 15_000 },
    ),

  refreshPaymentStatus: () => post(`${pay}/payment/status`, undefined, saving),

  cashSummary: () => get<Envelope<number | null>>("/user-service/consumer/cash/reward/summary"),

  cashTransactions: (body: CashTransactionQuery) =>
    post<Page<RedPacket>>("/user-service/consumer/cash/reward/transactions", body),

  // The back end requires the slash at the end of these paths.
  getPaytm: () => get<Envelope<PaymentLink[] | null>>(`${pay}/paytm/getLinkInfo/`),

  /** Links all UPI addresses that are registered under the number. */
  linkUPI: (phoneNumber: string) =>
    get<Envelope<{ vpaDetails?: { virtualAddress: string }[] | null } | null>>(
      `${pay}/UPIAccount${query({ phoneNumber })}`,
    ),

  linkPaytm: (type: "paytm" | "upi", account: LinkRequest) =>
    put<Envelope<unknown>>(pay + path`/paytm/link/${type}`, account),

  deletePaytm: (type: LinkType) => del(pay + path`/paytm/unlink/${type}/`, saving),

  /** Sends a one-time code to the member's phone. Refused with "COM0030" when that was asked too often. */
  sentOTP: (member: { country: string; userType: "CONSUMER" }, type: LinkType) =>
    post(pay + path`/paytm/sendOTP/${type}`, member, saving),
};
