import type { Member, Movement } from "../records";

const day = 24 * 3600 * 1000;
const drill = "Combi Drill CMB 18V-90 C";

type Entry = Omit<Movement, "owner" | "rewardTime">;

const earned = (triggerEvent: string, more: Partial<Entry> = {}): Entry => ({
  rewardType: "POINTS_REWARD",
  rewardSubtype: "CAMPAIGN",
  rewardAmount: 200,
  triggerEvent,
  ...more,
});
const spent = (triggerEvent: string, rewardSubtype: string, more: Partial<Entry> = {}): Entry => ({
  ...earned(triggerEvent),
  rewardSubtype,
  rewardAmount: -100,
  ...more,
});
const bySeller = { sourceUserCategory: "SELLER", sourceUserCompany: "Tool House Sdn Bhd" };
const ambril = { rewardType: "AMBRIL_POINTS_REWARD" };

/** A row for every type, state and kind of points. */
const everyKind: Entry[] = [
  earned("CONSUMER_REGISTERED"),
  earned("CONSUMER_REGISTER_PRODUCT", { productName: drill }),
  earned("CONSUMER_REGISTER_PRODUCT", { ...ambril, productName: drill, status: 80 }),
  earned("CONSUMER_UPLOAD_INVOICE", { ...ambril, productName: drill, status: 99 }),
  earned("CONSUMER_SELLER_REGISTER_PRODUCT", { productName: drill, ...bySeller }),
  earned("CONSUMER_SELLER_UPLOAD_INVOICE", { productName: drill, ...bySeller }),
  earned("CONSUMER_SELLER_UPLOAD_INVOICE", { productName: drill }),
  earned("CONSUMER_COMPLETE_PROFILE"),
  earned("CONSUMER_COMMENTARY", { rewardAmount: 1 }),
  earned("CONSUMER_COMMENTARY_WITH_PICTURE", { ...ambril, rewardAmount: 1 }),
  earned("CONSUMER_COMMENTARY_WORDS"),
  earned("CONSUMER_REFERRAL_BY_CONSUMER"),
  earned("CONSUMER_REFERRAL_BY_CONSUMER", { dependCondition: 1 }),
  earned("CONSUMER_SUBMIT_SURVEY", { rewardAmount: 1250.5 }),
  earned("RETURNING_USER_REWARD"),
  earned("LUCKY_DRAW_POINTS_REWARD", { rewardSubtype: "LUCKY_DRAW" }),
  earned("BACK_OFFICE", { rewardSubtype: "SPECIAL" }),
  spent("BACK_OFFICE", "SPECIAL"),
  spent("LUCKY_DRAW_POINTS_CONSUMPTION", "REDEEM"),
  spent("GIFT_REDEEM", "REDEEM", { giftName: "Work gloves" }),
  spent("GIFT_REDEEM", "REDEEM", { ...ambril, giftName: "Tool voucher 50" }),
  spent("", "EXPIRE"),
  spent("", "EXPIRE", ambril),
  // Two transactions that members do not see.
  earned("CONSUMER_REGISTER_PRODUCT", { productName: "Booked to and fro", traceabilityId: 7100 }),
  earned("LUCKY_DRAW_GIFT_REWARD", { rewardAmount: 0 }),
];

const usual: [daysAgo: number, entry: Entry][] = [
  [90, earned("CONSUMER_REGISTERED")],
  [30, earned("CONSUMER_REGISTER_PRODUCT", { rewardAmount: 1050, productName: drill })],
  [30, earned("CONSUMER_REGISTER_PRODUCT", { ...ambril, rewardAmount: 320, productName: drill })],
];

const longHistory = () =>
  Array.from({ length: 200 }, (_, round) =>
    everyKind.map((entry): (typeof usual)[number] => [7 * round, entry]),
  ).flat();

export function openingPoints({ key, consumer }: Member, now: number): Movement[] {
  if (consumer.tags !== "Initialized") return [];
  return (key === "hafiz" ? longHistory() : usual).map(([daysAgo, entry]) => ({
    ...entry,
    owner: consumer.openId,
    rewardTime: now - daysAgo * day,
  }));
}
