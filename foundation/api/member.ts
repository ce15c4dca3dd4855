import { isRecord } from "#/common/store/savedRecord";

import type { ConsumerInfo } from "../store/records";
import { countryApi } from "./countries";
import { type Envelope, get, put, saving } from "./http";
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

interface MemberInfos {
  /** The first is not used; then the points, then the Ambril points. */
  assetList?: { score?: number }[] | null;
  grade?: { name?: string; level?: number } | null;
}

interface CompanyPage {
  result?: { items?: { name: string; creditCode?: string }[] | null } | null;
}

interface DeletionRefusal {
  errorCode?: string | null;
  failed?: boolean;
}

/** A member's record as it is sent, whole or in parts. */
export type SentMember = Omit<Partial<ConsumerInfo>, "cellphone"> & { cellphone?: string | null };

export const memberApi = {
  getUserInfo: () => get<Envelope<ConsumerInfo>>("/user-service/consumer/detail"),

  /** A refusal can come with a success status: look at `errorCode`. */
  updateUserInfo: (consumerId: number, consumer: SentMember) =>
    put<Envelope<(ConsumerInfo & { errorCode?: string | null }) | null>>(
      path`/user-service/consumer/${consumerId}/in/update`,
      { ...consumer, registerFrom: "CONSUMER_APP" },
    ),

  getConsumerTypeListByCountry: (country: string) =>
    get<ConsumerType[]>(path`/user-service/external/findConsumerType/${country}/byCountry`, {
      needs: ["description"],
    }),

  getTradeList: () =>
    get<Envelope<TradeRow[]>>("/user-service/consumer/tradeList", { needs: ["trade", "subTrade"] }),

  /** The industries of the profile form. */
  getIndustryList: () => countryApi.getWarrantyClause("INDUSTRY_PARAMETER"),

  getOccpuation: (consumerTypeId: number, country: string) =>
    get<Envelope<{ id: number; name: string }[] | null>>(
      path`/masterdata-service/occupation/${consumerTypeId}/${country}/filter`,
      { needs: ["name"] },
    ),

  getAllOccupation: () => get("/masterdata-service/occupation/all"),

  /** The firm of an Indian tax number, empty for a wrong one. */
  getGst: (taxNumber: string, flag: string) =>
    get<Partial<Envelope<string | null>>>(
      path`/masterdata-service/gst/verify/${taxNumber}/${flag}`,
      {
        loggedAs: "/masterdata-service/gst/verify/…",
        mayBeEmpty: true,
      },
    ),

  /** Companies whose name matches, pages counted from 1. */
  getCompanyInfo: (name: string, page: number) =>
    get<Envelope<CompanyPage | null>>(path`/campaign-service/tianyancha/${name}/search/${page}`),

  getMemberInfos: (consumerId: number) =>
    get<Envelope<MemberInfos | null>>(path`/user-service/consumer/${consumerId}/memberInfos`, {
      keepsGaps: true,
    }),

  monitorAbnormalBehavior: () =>
    get<Envelope<"BLOCK" | "WARNING" | "NORMAL" | "" | null>>(
      "/user-service/consumer/abnormal/report/analyze/result",
    ),

  /**
   * Deletes what the loyalty programme knows of the member, who keeps the login at the identity service. True when the
   * account is closed already; any other answer, also an empty one, means that it will be. A refusal can come with a
   * success status: look at `errorCode` and `failed`.
   */
  deleteUser: (request: { deleteReasonType: number; deleteReason: string }) =>
    // The service knows the call with both slashes only.
    put<Envelope<boolean | DeletionRefusal | null | undefined>>(
      "/user-service//consumer/deletion-info",
      request,
      saving,
    ),

  /** True when the account has been deleted. */
  getDeletionStatus: (openId: string) =>
    get<Envelope<boolean>>(path`/user-service/v2/consumers/${openId}/deletion-status`),
};

/** Sends a member's record and gives it as it is stored now, or with the `errorCode` of a refusal. */
export async function sendRecord(consumerId: number, consumer: SentMember) {
  const { data: saved } = (await memberApi.updateUserInfo(consumerId, consumer)).data;
  // An empty record would take the place of the stored one.
  if (!isRecord(saved) || Object.keys(saved).length === 0)
    throw new Error("The server did not say what it has stored.");
  return saved;
}
