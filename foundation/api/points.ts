import { type Envelope, get, type Page, post } from "./http";

export interface RewardQuery {
  userId: number;
  country: string;
  /** In milliseconds since 1970. */
  dateTo: number;
  page: number;
  perPage: number;
  userCategory: "CONSUMER";
  /** One type or several, joined by commas. */
  rewardType: string;
  rewardSubtype?: string;
  dependCondition?: number;
  triggerEvent?: string;
}

/** One change of a balance. */
export interface RewardRecord {
  rewardType: string;
  rewardSubtype?: string | null;
  /** With its sign. */
  rewardAmount?: number | null;
  rewardTime?: number | string | null;
  triggerEvent?: string | null;
  /** 1: an invited friend had to register a tool. */
  dependCondition?: number | null;
  /** 80 pending, 99 failed, else approved; of cash also 90 on its way to the bank, 91 refused there. */
  status?: number | string | null;
  /** What the back office noted. */
  remark?: string | null;
  productName?: string | null;
  giftName?: string | null;
  /** A row with one is not for members. */
  traceabilityId?: number | string | null;
  /** The seller who acted for the member. */
  sourceUserCategory?: string | null;
  sourceUserName?: string | null;
  sourceUserCompany?: string | null;
  userName?: string | null;
  /** "CELLPHONE" for cash paid to a phone number, else to a UPI address. */
  payWay?: string | null;
  /** The number or address that it was paid to. */
  payChannel?: string | null;
}

interface Balance {
  balanceAmount?: number | null;
}

export interface ExpiringPoints {
  rewardType: "POINTS_REWARD" | "AMBRIL_POINTS_REWARD";
  expireAmount: number;
  /** The back end's clock, in milliseconds since 1970. */
  serverTime: number;
}

const participated = "/report-service/campaignReport/participated";

export const pointsApi = {
  participated: (query: RewardQuery) => post<Page<RewardRecord>>(`${participated}/pageable`, query),

  pointsByUser: (query: { userCategory: "CONSUMER" }) =>
    post<Envelope<Balance | null>>(`${participated}/points/byUser`, query),

  ambrilPointsByUser: (query: { userCategory: "CONSUMER" }) =>
    post<Envelope<Balance | null>>(`${participated}/ambrilpoints/byUser`, query),

  /** The points that run out at the end of the month. */
  expirePointsByUser: (query: { userId: number }) =>
    post<Envelope<ExpiringPoints[] | null>>(`${participated}/expire/point/byuser`, query),

  transactionTypes: () => get("/campaign-service/campaign/const"),
};
