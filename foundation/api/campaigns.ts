import type { BannerAd } from "../store/records";
import { type Envelope, get, type Page, post } from "./http";

interface CurrentCampaignQuery {
  /** The member's phone number. */
  userCode?: string;
  /** The member's consumer type. */
  userSubtype?: number;
  productBareTool?: string;
}

/** The steps that a campaign can reward, by the number that the screens pass. */
const rewardedSteps: Readonly<Record<number, string>> = {
  1: "CONSUMER_REGISTER_PRODUCT",
  2: "CONSUMER_UPLOAD_INVOICE",
  3: "CONSUMER_COMPLETE_PROFILE",
};

export interface HotCampaignQuery {
  page: number;
  perPage: number;
  hot?: 1;
  status?: 1;
  userCategory: "CONSUMER";
  userType?: number;
  consumerCellphone?: string;
  country: string;
  campaignCategory?: "POINT_FOR_CONSUMER";
}

type Instant = number | string;

/** One rewarded product of a campaign, or the only row of a campaign that rewards any product. */
export interface CampaignDetailRow {
  campaignId: number | string;
  campaignName: string;
  triggerEvent: string;
  campaignStartTime?: Instant | null;
  campaignEndTime?: Instant | null;
  /** One type or several in one text. */
  rewardType?: string | null;
  campaignCategory?: string | null;
  productName?: string | null;
  segmentName?: string | null;
  productSku?: string | null;
  productImgUrl?: string | null;
  fixedPoints?: number | null;
  points?: number | null;
  fixedAmbrilPoints?: number | null;
  ambrilPoints?: number | null;
  ambrilPoint?: number | null;
  /** In months. */
  fixedWarranty?: number | null;
  warranty?: number | null;
  fixedCash?: number | null;
  cash?: number | null;
  cashUnit?: string | null;
  /** Words that a review needs. */
  leastWords?: number | null;
}

export interface CampaignCouponEntry {
  /** Of the campaign. */
  id: number | string;
  coupon?: { couponName: string }[] | null;
}

export interface CampaignRecord {
  /** Who may earn: 0 everybody, 6 the consumer types and 7 the phone numbers in `campaignDetails`. */
  dimensionConsumer?: number | string | null;
  campaignDetails?:
    | { category: string; subcategory: string; valueStr1?: number | string | null }[]
    | null;
  /** 1: the invited friend must register a tool. */
  dependCondition?: number | null;
  fixedPoints?: number | null;
  /** 2: a random amount, 3: `fixedCash`. */
  dimensionCash?: number | string | null;
  fixedCash?: number | null;
  cashUnit?: string | null;
  /** "SCAN_CODE": only a scanned tool counts. */
  registrationType?: string | null;
}

export const campaignApi = {
  /** The campaigns that reward a step; an empty list means that there is nothing to earn. */
  getCurrentCampaign: (step: number, query: CurrentCampaignQuery) =>
    campaignApi.getCampaign({
      ...query,
      userType: "CONSUMER",
      triggerEvent: rewardedSteps[step] ?? "CONSUMER_REGISTER_PRODUCT",
    }),

  getCampaign: (query: CurrentCampaignQuery & { userType: "CONSUMER"; triggerEvent: string }) =>
    get<Envelope<unknown[] | null>>("/campaign-service/campaign/calculation/effectiveCampaign", {
      params: query,
    }),

  getBannerList: (query: { userType: "CONSUMER"; userCode: number }) =>
    get<Envelope<BannerAd[] | null>>("/campaign-service/banner/findEffectiveAds", {
      params: query,
    }),

  compaigns: (query: HotCampaignQuery) =>
    post<Page<CampaignDetailRow>>("/campaign-service/campaign/hot/pageable", query),

  compaignCoupons: (query: HotCampaignQuery) =>
    post<Envelope<CampaignCouponEntry[] | null>>("/campaign-service/campaign/hot/coupon", query),

  compaignProducts: (query: object) =>
    post("/campaign-service/campaign/detail/byCategory/pageable", query),

  getCampaignWithDetail: (query: {
    country: string;
    triggerEvent: string;
    hot: number;
    page: number;
    perPage: number;
    status: number;
  }) => post<Page<CampaignRecord>>("/campaign-service/campaign/withDetail/pageable", query),
};
