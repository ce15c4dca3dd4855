import type { Member, Movement, PaymentAccount } from "../records";

const day = 24 * 3600 * 1000;
const drill = "Combi Drill CMB 18V-90 C";
const hammer = "Rotary Hammer RTH 18V-24 C";

/** A transaction in the tables below. */
type Entry = [daysAgo: number, rewardAmount: number, about: Partial<Movement>];

const withdrawal = (payChannel: string, payWay = "UPI") => ({
  rewardSubtype: "REDEEM",
  payWay,
  payChannel,
});
const registration = { triggerEvent: "CONSUMER_REGISTER_PRODUCT", productName: drill };
const invoice = { triggerEvent: "CONSUMER_UPLOAD_INVOICE", productName: hammer };

/** Twenty rows of every kind, twenty that members do not see, and twenty older ones. */
const inIndia: Entry[] = [
  [0, 120.55, registration],
  [1, -300, { ...withdrawal("priya@okaxis"), status: 90 }],
  [2, 80, { ...invoice, status: 80 }],
  [4, -250, { ...withdrawal("priya.nair@ybl"), status: 91 }],
  [5, 60, { ...registration, status: 99 }],
  [6, 45, { ...invoice, status: 99 }],
  [7, 30, { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER", dependCondition: 1, status: 99 }],
  // A cancelled withdrawal is shown nowhere.
  [8, -75, { ...withdrawal("priya@okaxis"), status: 99 }],
  [9, 90, { ...registration, remark: "Invalid After Redeemed" }],
  [10, -90, { triggerEvent: "INVALID_CONSUMER_REGISTER_PRODUCT_TO_CONSUMER_BY_ADMIN" }],
  [12, 150, { ...registration, triggerEvent: "SELLER_REGISTER_PRODUCT_FOR_CONSUMER" }],
  [
    14,
    200,
    {
      ...registration,
      triggerEvent: "CONSUMER_SELLER_REGISTER_PRODUCT",
      sourceUserCategory: "SELLER",
    },
  ],
  [
    16,
    50,
    { ...invoice, triggerEvent: "CONSUMER_SELLER_UPLOAD_INVOICE", sourceUserCategory: "SELLER" },
  ],
  [18, 40, { ...invoice, triggerEvent: "SELLER_UPLOAD_INVOICE_FOR_CONSUMER" }],
  [20, -1000, withdrawal("9845010161", "CELLPHONE")],
  [22, 75.2, { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER" }],
  [24, 25, { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER", dependCondition: 1 }],
  [26, 20, { triggerEvent: "CONSUMER_REGISTERED" }],
  [30, -1000, withdrawal("priya@okaxis")],
  [34, 1250, registration],
  ...Array.from({ length: 20 }, (_, at): Entry => [
    36 + at,
    // Booked and cancelled again.
    at % 2 ? 5 : -5,
    { ...registration, traceabilityId: 7000 + at },
  ]),
  ...Array.from({ length: 20 }, (_, at): Entry => [
    60 + 6 * at,
    100 + at / 4,
    at % 3 ? registration : invoice,
  ]),
];

const redPackets: Entry[] = [
  "WAIT_FOR_SENDING",
  "SENDING",
  "SENT",
  "FAILED",
  "RECEIVED",
  "RFUND_ING",
  "REFUND",
  "WAITING_FOR_APPROVAL",
  "REJECTED",
].map((redPackStatus, at) => [
  9 * at,
  12.5 + at,
  {
    ...(at % 2 ? registration : { triggerEvent: "CONSUMER_SUBMIT_SURVEY" }),
    redPackStatus,
    rewardChannel: ["WECHAT", "CONSUMER_APP", "MINI_PROGRAM"][at % 3],
  },
]);

/** By the member's key. */
const entries: Readonly<Record<string, Entry[]>> = {
  priya: inIndia,
  anil: [],
  yating: redPackets,
  zhiwei: [],
};

export function openingCash({ key, consumer }: Member, now: number): Movement[] {
  const isPaidInCash = consumer.country === "IN" || consumer.country === "CN";
  if (consumer.tags !== "Initialized" || !isPaidInCash) return [];
  const own = entries[key] ?? [[30, 450, { ...registration, productName: hammer }]];
  return own.map(([daysAgo, rewardAmount, about]) => ({
    owner: consumer.openId,
    rewardType: "CASH_REWARD",
    rewardAmount,
    rewardTime: now - daysAgo * day,
    ...about,
  }));
}

const accountsOf = (
  phoneNumber: string,
  isLinked: boolean,
  addresses: readonly string[],
): PaymentAccount[] =>
  addresses.map((paymentLinkId) => ({
    phoneNumber,
    paymentLinkId,
    paymentLinkType: paymentLinkId.includes("@") ? "UPI" : "CELLPHONE",
    isLinked,
  }));

export const seedPaymentAccounts = (): PaymentAccount[] => [
  ...accountsOf("9845010161", false, [
    "priya@okaxis",
    "priya.nair@ybl",
    "9845010161@paytm",
    "priya@smallbank",
    "9845010161",
  ]),
  ...accountsOf("9845010102", true, ["arjun@okaxis"]),
];
