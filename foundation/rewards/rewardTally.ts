import type { CouponGrant, ParticipatedDetail } from "../store/records";

type Excess = ParticipatedDetail["excess"];

interface ProductWarranty {
  name: string;
  baretoolNum?: string;
  serialNum?: string;
  months: number;
}

/** Totals of the rewards that the member has already, or of those that await the check of the invoice. */
export interface RewardTally {
  points: number;
  /** One entry for each outcome with points. */
  pointsExcess: Excess[];
  /** For rewards that name no product. */
  warrantyMonths: number;
  productWarranties: ProductWarranty[];
  cash: number;
  cashUnit: string;
  /** One entry for each coupon, so three of a kind are three entries. */
  coupons: CouponGrant[];
  fullServiceMonths: number;
}

/** Points of the second programme, shown as one sum, approved or not. */
interface AmbrilTally {
  points: number;
  excess: Excess[];
  needsApproval: boolean;
}

export interface Rewards {
  granted: RewardTally;
  pending: RewardTally;
  ambril: AmbrilTally;
  /** The member took part, but won no money this time. */
  hasZeroCash: boolean;
}

const emptyTally = (): RewardTally => ({
  points: 0,
  pointsExcess: [],
  warrantyMonths: 0,
  productWarranties: [],
  cash: 0,
  cashUnit: "",
  coupons: [],
  fullServiceMonths: 0,
});

export function tallyRewards(outcomes: readonly ParticipatedDetail[]): Rewards {
  const rewards: Rewards = {
    granted: emptyTally(),
    pending: emptyTally(),
    ambril: { points: 0, excess: [], needsApproval: false },
    hasZeroCash: false,
  };
  for (const outcome of outcomes) if (!outcome.errorCode) count(outcome, rewards);
  return rewards;
}

function count(outcome: ParticipatedDetail, rewards: Rewards): void {
  const { granted, pending, ambril } = rewards;
  const isPending = outcome.grantStatus === "WAITING_FOR_APPROVAL";
  const tally = isPending ? pending : granted;
  const amount = outcome.reward ?? 0;
  switch (outcome.rewardType) {
    case "POINTS_REWARD":
      tally.points = sum(tally.points, amount);
      tally.pointsExcess.push(outcome.excess);
      break;
    case "AMBRIL_POINTS_REWARD":
      ambril.points = sum(ambril.points, amount);
      ambril.excess.push(outcome.excess);
      ambril.needsApproval ||= isPending;
      break;
    case "CASH_REWARD":
      tally.cash = sum(tally.cash, amount);
      tally.cashUnit = outcome.rewardUint || tally.cashUnit;
      rewards.hasZeroCash ||= outcome.reward === 0;
      break;
    case "EXTENDED_WARRANTY":
      addWarranty(tally, outcome, amount);
      break;
    case "COUPON_REWARD":
      for (const coupon of outcome.couponDtoList ?? []) {
        for (let copy = 0; copy < (coupon.couponSingleParticipant ?? 0); copy++) {
          tally.coupons.push(coupon);
        }
      }
      break;
    case "FULL_SERVICE":
      if (!isPending) tally.fullServiceMonths += amount;
      break;
  }
}

function addWarranty(tally: RewardTally, outcome: ParticipatedDetail, months: number): void {
  const { name, baretoolNum, serialNum } = outcome;
  if (!name) {
    tally.warrantyMonths += months;
    return;
  }
  const known = tally.productWarranties.find(
    (line) =>
      line.name === name && line.baretoolNum === baretoolNum && line.serialNum === serialNum,
  );
  if (known) known.months += months;
  else tally.productWarranties.push({ name, baretoolNum, serialNum, months });
}

/** Rounded to cents: 0.1 + 0.2 would otherwise be shown with seventeen digits. */
const sum = (total: number, amount: number) => Math.round((total + amount) * 100) / 100;

export const hasRewards = (tally: RewardTally): boolean =>
  tally.points > 0 ||
  tally.warrantyMonths > 0 ||
  tally.productWarranties.length > 0 ||
  tally.cash > 0 ||
  tally.coupons.length > 0 ||
  tally.fullServiceMonths > 0;

/** The limit is only mentioned if every reward has reached it. */
export const isLimitReached = (excess: readonly Excess[]): boolean =>
  excess.length > 0 && !excess.includes(false);

/** The card that shows the rewards, or undefined if there are none. */
export function cardFor(rewards: Rewards, growth: number): "rewards" | "thanks" | undefined {
  const { granted, pending, ambril, hasZeroCash } = rewards;
  if (hasRewards(granted) || hasRewards(pending) || ambril.points > 0 || growth > 0) {
    return "rewards";
  }
  return hasZeroCash ? "thanks" : undefined;
}
