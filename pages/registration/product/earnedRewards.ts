import type { ParticipatedDetail, RegisteredProduct } from "#/foundation/store/records";

/** What a registration or an invoice has earned, each reward with the product that earned it. */
export function earnedRewards(product: RegisteredProduct | null | undefined): ParticipatedDetail[] {
  const { name, baretoolNum, serialNum, participatedResponse } = product ?? {};
  const rewards = participatedResponse?.participatedDetails ?? [];
  return rewards.map((reward) => ({ ...reward, name, baretoolNum, serialNum }));
}
