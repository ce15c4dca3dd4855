import type { CampaignRecord } from "#/foundation/api/campaigns";
import { recordsOf } from "#/foundation/api/lists";
import type { ConsumerInfo } from "#/foundation/store/records";

type Cash = number | "random";

export interface Reward {
  points: number;
  cash: Cash;
}

export interface ReferralRewards {
  /** For each friend who signs up. */
  signUp: Reward;
  /** For each friend who registers a tool. */
  tool: Reward;
  cashUnit: string;
  /** A friend's tool counts only when its code was scanned. */
  scanOnly: boolean;
}

type Member = Pick<ConsumerInfo, "cellphone" | "consumerTypeId">;

export const isRewarded = ({ points, cash }: Reward): boolean => points > 0 || cash !== 0;

/** What the running campaigns give the member. Points keep the largest value, cash adds up. */
export function rewardsOf(campaigns: readonly CampaignRecord[], member: Member): ReferralRewards {
  const rewards: ReferralRewards = {
    signUp: { points: 0, cash: 0 },
    tool: { points: 0, cash: 0 },
    cashUnit: campaigns[0]?.cashUnit ?? "",
    scanOnly: false,
  };
  for (const campaign of campaigns) {
    const times = timesMeant(campaign, member);
    if (times === 0) continue;
    const reward = campaign.dependCondition === 1 ? rewards.tool : rewards.signUp;
    reward.points = Math.max(reward.points, campaign.fixedPoints ?? 0);
    reward.cash = withCash(reward.cash, campaign, times);
    rewards.scanOnly ||= campaign.registrationType === "SCAN_CODE";
  }
  return rewards;
}

/** How often a campaign names the member. Ids come as numbers or as texts. */
function timesMeant(campaign: CampaignRecord, { cellphone, consumerTypeId }: Member): number {
  const { dimensionConsumer, campaignDetails } = campaign;
  const entries = (wanted: string, value: number | string | undefined) =>
    recordsOf(campaignDetails).filter(
      ({ category, subcategory, valueStr1 }) =>
        category === "CONSUMER" && subcategory === wanted && String(valueStr1) === String(value),
    ).length;
  switch (String(dimensionConsumer)) {
    case "0":
      return 1;
    case "6":
      return entries("TYPE", consumerTypeId);
    case "7":
      return entries("DETAIL", cellphone);
    default:
      return 0;
  }
}

function withCash(cash: Cash, { dimensionCash, fixedCash }: CampaignRecord, times: number): Cash {
  if (cash === "random" || String(dimensionCash) === "2") return "random";
  return String(dimensionCash) === "3" ? cash + times * (fixedCash ?? 0) : cash;
}
