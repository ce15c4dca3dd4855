import type { CampaignDetailRow } from "../api/campaigns";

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

/** One group for each campaign name, as they come; names that are whole numbers stand first, in their order. */
export function groupByAttributesValue(rows: readonly CampaignDetailRow[]): HotDealGroup[] {
  // Without a prototype, so that a campaign may be called "constructor".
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
