import type { CampaignCouponEntry, CampaignDetailRow } from "../../api/campaigns";
import type { CouponDto } from "../../api/coupons";
import type { HotDealGroup } from "../../campaigns/hotDeals";
import type { BannerAd } from "../../store/records";

export interface RedemptionParams {
  item: CouponDto;
  /** Of the coupon that the member holds. */
  id: number;
}

export interface HotDealParams {
  /** Shown in place of the campaigns that the page asks for. */
  item?: readonly CampaignDetailRow[];
}

export interface CampaignParams {
  item: HotDealGroup;
  couponItem?: CampaignCouponEntry;
  /** Of the campaign, from the page of its banner. */
  id?: number | string | null;
}

/** A banner, or the campaign that it advertises. */
export type BannerParams = { content: BannerAd } | { compaignId: number | string };
