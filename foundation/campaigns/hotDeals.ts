import type { CampaignCouponEntry, CampaignDetailRow, HotCampaignQuery } from "../api/campaigns";
import type { ConsumerInfo } from "../store/records";

/** One campaign with all its rewarded products. */
export interface HotDealGroup {
  name: string;
  triggerEvent: string;
  startTime?: number | string | null;
  endTime?: number | string | null;
  compaignId: number | string;
  rewardType?: string | null;
  campaignDetails: CampaignDetailRow[];
}

/** One group for each campaign name, in the order of the rows, except that names which are whole numbers come first. */
export function groupByAttributesValue(rows: readonly CampaignDetailRow[]): HotDealGroup[] {
  // No prototype, so that a campaign can be named "constructor".
  const groups = Object.create(null) as Record<string, HotDealGroup>;
  for (const row of rows) {
    groups[row.campaignName] ??= {
      name: row.campaignName,
      triggerEvent: row.triggerEvent,
      startTime: row.campaignStartTime,
      endTime: row.campaignEndTime,
      compaignId: row.campaignId,
      rewardType: row.rewardType,
      campaignDetails: [],
    };
    groups[row.campaignName]!.campaignDetails.push(row);
  }
  return Object.values(groups);
}

type Member = Pick<ConsumerInfo, "consumerTypeId" | "cellphone" | "country">;

/** Requests all campaigns as a single page. */
const everything = { page: 0, perPage: 1_000_000 };

const openTo = ({ consumerTypeId, cellphone, country }: Member) =>
  ({
    userCategory: "CONSUMER",
    userType: consumerTypeId,
    consumerCellphone: cellphone,
    country,
  }) as const;

export const hotCampaignQuery = (member: Member): HotCampaignQuery => ({
  ...everything,
  hot: 1,
  status: 1,
  ...openTo(member),
});

export const pointCampaignQuery = (member: Member): HotCampaignQuery => ({
  ...everything,
  ...openTo(member),
  campaignCategory: "POINT_FOR_CONSUMER",
});

/** The campaigns that members see: those for codes scanned by dealers are left out. */
export const hotDealsOf = (rows: readonly CampaignDetailRow[]): HotDealGroup[] =>
  groupByAttributesValue(rows).filter(({ triggerEvent }) => triggerEvent !== "SUB_DEALER_SCAN");

/** The coupons that a campaign gives. Of several entries the last one is valid. */
export const couponsOf = (
  entries: readonly CampaignCouponEntry[],
  campaignId: number | string | null | undefined,
): CampaignCouponEntry | undefined => entries.findLast(({ id }) => id === campaignId);
