import type { RewardRecord } from "../api/points";

/** Events that share a name: the text for an action of the seller, and the one for an action of the member. */
const sharedEvents: Readonly<Record<string, readonly [string, string]>> = {
  CONSUMER_SELLER_REGISTER_PRODUCT: [
    "SELLER_REGISTER_PRODUCT_FOR_CONSUMER",
    "CONSUMER_REGISTER_PRODUCT",
  ],
  CONSUMER_SELLER_UPLOAD_INVOICE: ["SELLER_UPLOAD_INVOICE_FOR_CONSUMER", "CONSUMER_UPLOAD_INVOICE"],
};

/** The reason for a change of a balance, as a key in the tables of types. */
export function eventOf({ triggerEvent, rewardSubtype, sourceUserCategory }: RewardRecord): string {
  const event = triggerEvent || rewardSubtype || "";
  const [bySeller, byMember] = sharedEvents[event] ?? [event, event];
  return sourceUserCategory ? bySeller : byMember;
}

/** The invited friend had to register a tool. */
export const isReferralWithTools = ({ triggerEvent, dependCondition }: RewardRecord) =>
  triggerEvent === "CONSUMER_REFERRAL_BY_CONSUMER" && dependCondition === 1;
