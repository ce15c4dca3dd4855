import type { Refusable } from "./gifts";
import { type Envelope, get, type Page, post } from "./http";
import { pointsApi } from "./points";

interface CashTransactionQuery {
  page: number;
  perPage: number;
  /** In milliseconds since 1970. */
  dateTo: number;
  triggerEvent?: string;
  dependCondition?: number;
}

/** In rupees; all absent for a member without any cash. */
export interface CashStatistics {
  balanceAmount?: number;
  /** Withdrawals under way. */
  processingAmount?: number;
  /** Paid out. */
  consumedAmount?: number;
  frozenAmount?: number;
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
      timeout: 15_000,
    }),

  /** In rupees. */
  consumedToday: () =>
    get<Envelope<number | string | null>>(
      "/campaign-service/cashback/order/CONSUMER/consumed/today",
    ),

  refreshPaymentStatus: () => post("/campaign-service/pay/payment/status"),

  cashSummary: () => get<Envelope<number | null>>("/user-service/consumer/cash/reward/summary"),

  cashTransactions: <Row = unknown>(query: CashTransactionQuery) =>
    post<Page<Row>>("/user-service/consumer/cash/reward/transactions", query),
};
