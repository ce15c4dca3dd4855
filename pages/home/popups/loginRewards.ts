import { recordsOf } from "#/foundation/api/lists";
import { cardFor, tallyRewards } from "#/foundation/rewards/rewardTally";
import type { ParticipatedDetail, Participation } from "#/foundation/store/records";

interface LoginRewards {
  /** For a toast, if there is nothing but points. */
  points: number;
  /** For the card with all rewards; empty if it would have nothing to show. */
  outcomes: readonly ParticipatedDetail[];
}

const sum = (amounts: readonly (number | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

export function rewardsOfLogin(participations: readonly Participation[]): LoginRewards {
  const cash = sum(participations.map(({ cashReward }) => cashReward));
  const points = sum(participations.map(({ pointReward }) => pointReward));
  const outcomes = participations.flatMap(({ participatedDetails }) =>
    recordsOf(participatedDetails),
  );
  const hasCoupons = outcomes.some(({ couponDtoList }) => couponDtoList?.length);
  if (cash <= 0 && points > 0 && !hasCoupons) return { points, outcomes: [] };

  const hasMoreThanPoints = outcomes.some(({ rewardType }) => rewardType !== "POINTS_REWARD");
  const isWorthACard = hasMoreThanPoints && cardFor(tallyRewards(outcomes), 0) !== undefined;
  return { points: 0, outcomes: isWorthACard ? outcomes : [] };
}
