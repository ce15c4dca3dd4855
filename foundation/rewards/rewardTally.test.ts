import { expect, test } from "vitest";

import type { ParticipatedDetail } from "../store/records";
import { cardFor, isLimitReached, tallyRewards } from "./rewardTally";

const pending = { grantStatus: "WAITING_FOR_APPROVAL" };
const drill = { name: "TSR 18V", baretoolNum: "3601JK7100", serialNum: "412000001" };

test("outcomes are summed by kind and standing", () => {
  const coupon = { couponName: "Bit set" };
  const {
    granted,
    pending: waiting,
    ambril,
  } = tallyRewards([
    { rewardType: "POINTS_REWARD", reward: 2.5, excess: true },
    { rewardType: "POINTS_REWARD", reward: 100, errorCode: "P10004" },
    { rewardType: "EXTENDED_WARRANTY", reward: 3 },
    { rewardType: "EXTENDED_WARRANTY", reward: 6, ...drill, ...pending },
    { rewardType: "EXTENDED_WARRANTY", reward: 6, ...drill, serialNum: "412000002", ...pending },
    { rewardType: "EXTENDED_WARRANTY", reward: 12, ...drill, ...pending },
    { rewardType: "CASH_REWARD", reward: 0.1, rewardUint: "INR" },
    { rewardType: "CASH_REWARD", reward: 0.2, rewardUint: "" },
    { rewardType: "AMBRIL_POINTS_REWARD", reward: 10 },
    { rewardType: "AMBRIL_POINTS_REWARD", reward: 5, ...pending },
    {
      rewardType: "COUPON_REWARD",
      couponDtoList: [{ ...coupon, couponSingleParticipant: 3 }, coupon],
    },
    { rewardType: "FULL_SERVICE", reward: 24 },
    { rewardType: "FULL_SERVICE", reward: 24, ...pending },
  ]);

  expect(granted).toMatchObject({
    points: 2.5,
    warrantyMonths: 3,
    productWarranties: [],
    cash: 0.3,
    cashUnit: "INR",
    fullServiceMonths: 24,
  });
  expect(granted.coupons.map(({ couponName }) => couponName)).toEqual(Array(3).fill("Bit set"));
  expect(waiting).toMatchObject({
    points: 0,
    warrantyMonths: 0,
    productWarranties: [
      { ...drill, months: 18 },
      { ...drill, serialNum: "412000002", months: 6 },
    ],
    fullServiceMonths: 0,
  });
  expect(ambril).toMatchObject({ points: 15, needsApproval: true });
});

const noMoney: ParticipatedDetail = { rewardType: "CASH_REWARD", reward: 0 };

test.each<[string, ParticipatedDetail[], number, ReturnType<typeof cardFor>]>([
  ["nothing", [], 0, undefined],
  ["no money", [noMoney], 0, "thanks"],
  ["money that waits and is none", [{ ...noMoney, ...pending }], 0, "thanks"],
  [
    "no money, but full service",
    [noMoney, { rewardType: "FULL_SERVICE", reward: 12 }],
    0,
    "rewards",
  ],
  ["no money, but growth", [noMoney], 20, "rewards"],
  ["a growth outcome alone", [{ rewardType: "GROWTH_VALUE", reward: 20 }], 0, undefined],
  ["Ambril points alone", [{ rewardType: "AMBRIL_POINTS_REWARD", reward: 5 }], 0, "rewards"],
  ["a refused reward", [{ rewardType: "POINTS_REWARD", reward: 5, errorCode: "X" }], 0, undefined],
])("%s: the card", (_name, outcomes, growth, card) => {
  expect(cardFor(tallyRewards(outcomes), growth)).toBe(card);
});

test.each([
  [[], false],
  [[true, undefined], true],
  [[true, false], false],
])("the limit is reached by %j: %s", (excess, isReached) => {
  expect(isLimitReached(excess)).toBe(isReached);
});
