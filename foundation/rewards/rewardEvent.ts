import type { RewardRecord } from "../api/points";

/** Events without a name of their own: the one for a seller's doing, and the one for the member's. */
const sharedEvents: Readonly<Record<string, readonly [string, string]>> = {
  CONSUMER_SELLER_REGISTER_PRODUCT: [
    "SELLER_REGISTER_PRODUCT_FOR_CONSUMER",
    "CONSUMER_REGISTER_PRODUCT",
  ],
  CONSUMER_SELLER_UPLOAD_INVOICE: ["SELLER_UPLOAD_INVOICE_FOR_CONSUMER", "CONSUMER_UPLOAD_INVOICE"],
};

/** What a change of a balance came from, by the name that the tables of types have for it. */
export function eventOf({ triggerEvent, rewardSubtype, sourceUserCategory }: RewardRecord): string {
  const event = triggerEvent || rewardSubtype || "";
  const [bySeller, byMember] = sharedEvents[event] ?? [event, event];
  return sourceUserCategory ? bySeller : byMember;
}

/** The invited friend had to register a tool. */
export const isReferralWithTools = ({ triggerEvent, dependCondition }: RewardRecord) =>
  triggerEvent === "CONSUMER_REFERRAL_BY_CONSUMER" && dependCondition === 1;
