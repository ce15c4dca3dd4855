import type { Campaign, Consumer, Member, Movement, Reward } from "./records";
import { newId, type World } from "./world";

/** The current campaigns that reward the member for an event, with this tool if that matters. */
export function campaignsFor(
  world: World,
  { country }: Pick<Consumer, "country">,
  triggerEvent: string,
  baretoolNum?: string,
): Campaign[] {
  const now = Date.now();
  return world.campaigns.filter(
    (campaign) =>
      campaign.triggerEvent === triggerEvent &&
      campaign.countries.includes(country) &&
      campaign.startTime <= now &&
      now < campaign.endTime &&
      (campaign.products.length === 0 ||
        baretoolNum === undefined ||
        campaign.products.includes(baretoolNum)),
  );
}

/** Gives the member the rewards of the campaigns, and returns them. */
export function reward(
  world: World,
  { consumer }: Member,
  triggerEvent: string,
  about: { baretoolNum?: string; productName?: string; flowId?: string } = {},
): Reward[] {
  const campaigns = campaignsFor(world, consumer, triggerEvent, about.baretoolNum);
  const rewards = structuredClone(campaigns.flatMap((campaign) => campaign.rewards));
  // The same time for all: the history sorts by it, and then keeps their order.
  const rewardTime = Date.now();
  for (const { rewardType, reward: rewardAmount, grantStatus } of rewards)
    world.movements.push({
      owner: consumer.openId,
      rewardType,
      rewardAmount,
      rewardTime,
      triggerEvent,
      rewardSubtype: "CAMPAIGN",
      ...(about.productName === undefined ? {} : { productName: about.productName }),
      ...(about.flowId === undefined ? {} : { flowId: about.flowId }),
      ...(grantStatus === "WAITING_FOR_APPROVAL" ? { status: 80 } : {}),
    });
  grantCoupons(world, consumer, rewards);
  return rewards;
}

/** Adds the coupons among the rewards to those of the member. */
export function grantCoupons(
  world: World,
  { openId }: Pick<Consumer, "openId">,
  rewards: readonly Reward[],
): void {
  for (const couponDto of rewards.flatMap(({ couponDtoList }) => couponDtoList ?? []))
    for (let count = 0; count < couponDto.couponSingleParticipant; count++)
      world.coupons.unshift({ id: newId(world), owner: openId, status: "0", couponDto });
}

/** What the member can spend; rewards that await approval do not count yet. */
export function balance(world: World, { consumer }: Member, rewardType: string): number {
  return total(
    world.movements.filter(
      (movement) =>
        movement.owner === consumer.openId &&
        movement.rewardType === rewardType &&
        movement.status !== 99 &&
        movement.status !== 91 &&
        // A withdrawal reduces the balance at once.
        (movement.status !== 80 || movement.rewardAmount < 0),
    ),
  );
}

/** Rounded to cents, since sums of fractions are slightly off. */
export const total = (movements: readonly Movement[]): number =>
  Math.round(movements.reduce((sum, { rewardAmount }) => sum + rewardAmount, 0) * 100) / 100;
