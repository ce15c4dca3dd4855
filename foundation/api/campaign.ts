import type { BannerAd, ParticipatedDetail } from "../store/records";
import { type Envelope, get, type Page, post } from "./http";
import { path } from "./path";
import type { ShippingAddress } from "./masterdata";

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

interface HotCampaignQuery {
  page: number;
  perPage: number;
  userCategory: "CONSUMER";
  userType?: number;
  consumerCellphone?: string;
  country: string;
  hot?: 1;
  status?: 1;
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

export interface ToolsForYouCampaign {
  id: number | string;
  publishDatetime?: number | null;
  unlimitedTime?: number | boolean | null;
  startTime?: number | null;
  endTime?: number | null;
  showToolsForYouPopup?: number | boolean | null;
  repeatToolsForYouPopup?: number | boolean | null;
  /** In weeks. */
  toolsForYouPopupFrequency?: number | null;
}

interface GiftQuery {
  giftStatus: 1;
  country: string;
  page: number;
  perPage: number;
  targetUser: "CONSUMER";
  giftName: string;
  sortField?: "consumedTimes";
  giftType?: number | string;
}

export interface GiftRecord {
  id: number | string;
  name: string;
  remark?: string | null;
  consumedTimes?: number;
  /** 0 or absent: no stock figure. */
  totalQuantity?: number | null;
  startTime?: number | null;
  endTime?: number | null;
  /** 1: no time limit. */
  unlimitedTime?: number | null;
  /** 1: there is a price for membership days. */
  membershipDayFlag?: number | null;
  membershipDayStartTime?: number | null;
  membershipDayEndTime?: number | null;
  giftMembershipDayDetails?: { membershipLevel: number; requiredPoints: number }[] | null;
  /** 0: one price for all, 6: one for each consumer type. */
  dimensionConsumer?: number | null;
  /** Prices and pictures. */
  giftDetails?:
    | {
        category: string;
        subcategory: string;
        valueInt1?: number | null;
        valueStr1?: string | null;
        remark?: string | null;
      }[]
    | null;
  /** 1: sent by post, 0: by e-mail. */
  giftTypeCategory?: number | null;
  /** 1: paid in Ambril points. */
  giftTypeSubCategory?: number | null;
  createDatetime?: number | null;
}

export interface GiftType {
  id: number | string;
  value: string;
}

export interface GiftOrderRequest extends Pick<
  ShippingAddress,
  | "shippingUserName"
  | "shippingUserPhone"
  | "shippingUserEmail"
  | "shippingState"
  | "shippingCity"
  | "shippingLine1"
  | "shippingLine2"
  | "shippingPostcode"
  | "shippingAddress"
  | "flag"
> {
  giftId: number | string;
  quantity: number;
  orderUserType?: string;
}

interface Refusable {
  /** The order was refused, though the call succeeded. */
  failed?: boolean;
  exception?: { errorCode?: string } | null;
}

interface GiftOrderResult extends Refusable {
  /** What is left. */
  quantity?: number;
  /** What one member may order. */
  singleLimit?: number;
}

export interface GiftOrderRecord {
  /** The order's number. */
  name: string;
  createDatetime: number;
  status?: number | null;
  quantity: number;
  /** Points for each. */
  amount: number;
  /** When it will arrive. */
  atr5?: string | null;
  shippingUserName?: string;
  shippingUserPhone?: string;
  shippingUserEmail?: string;
  shippingAddress?: string;
  snapshot: {
    imageUrl?: string;
    name: string;
    giftTypeCategory?: number | null;
    giftTypeSubCategory?: number | null;
  };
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

interface CompanyPage {
  result?: { items?: { name: string; creditCode?: string }[] | null } | null;
}

export const campaignApi = {
  /** The campaigns that reward a step; any at all means "there is something to earn". */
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

  queryCampagin: (query: { triggerEvent: string; country: string; status: number }) =>
    post<Envelope<ToolsForYouCampaign[] | null>>("/campaign-service/campaign/query", query),

  transactionTypes: () => get("/campaign-service/campaign/const"),

  getGiftList: (query: GiftQuery) =>
    post<Page<GiftRecord>>("/campaign-service/gift/operate/findWithDetail/pageable", query),

  getGiftType: (userType: "CONSUMER", consumerTypeId: number) =>
    get<Envelope<GiftType[] | null>>(
      path`/campaign-service/gift/operate/list/${userType}/${consumerTypeId}/giftType`,
    ),

  createOrder: (order: GiftOrderRequest) =>
    post<Envelope<GiftOrderResult | null>>("/campaign-service/gift/order/create", order),

  /** Both times in milliseconds since 1970, or null for all time. */
  getOrderList: (query: {
    targetUser: "CONSUMER";
    country: string;
    startTime: number | null;
    endTime: number | null;
    giftType?: number | string;
  }) =>
    post<Envelope<GiftOrderRecord[] | null>>(
      "/campaign-service/gift/order/listWithSnapshot",
      query,
    ),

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

  /** Ties the calls of one registration together. */
  getFlowId: () => post<Envelope<string>>("/campaign-service/flows"),

  getCampaignWithFlowId: (flowId: string) =>
    get<
      Envelope<{
        responseList?: { participatedDetails?: ParticipatedDetail[] | null }[] | null;
      } | null>
    >(path`/campaign-service/flows/${flowId}/rewards`),

  /** Companies whose name matches, pages counted from 1. */
  getCompanyInfo: (name: string, page: number) =>
    get<Envelope<CompanyPage | null>>(path`/campaign-service/tianyancha/${name}/search/${page}`),
};
