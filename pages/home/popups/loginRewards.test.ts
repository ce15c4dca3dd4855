import { expect, test } from "vitest";

import type { ParticipatedDetail, Participation } from "#/foundation/store/records";

import { rewardsOfLogin } from "./loginRewards";

const points: ParticipatedDetail = { rewardType: "POINTS_REWARD", reward: 50 };
const coupon: ParticipatedDetail = {
  rewardType: "COUPON_REWARD",
  couponDtoList: [{ couponName: "Bit set", couponSingleParticipant: 1 }],
};
const growth: ParticipatedDetail = { rewardType: "GROWTH_VALUE", reward: 20 };
const failed: ParticipatedDetail = { ...coupon, couponDtoList: [], errorCode: "C100" };

/** Phones may have stored such records, and read them at each start. */
const spoilt = [
  { pointReward: 50, participatedDetails: "many" },
  { cashReward: null, participatedDetails: [null, points] },
] as unknown as Participation[];

test.each([
  ["points alone", [{ pointReward: 50, participatedDetails: [points] }], 50, []],
  [
    "points and a coupon",
    [{ pointReward: 50, participatedDetails: [points] }, { participatedDetails: [coupon] }],
    0,
    [points, coupon],
  ],
  [
    "points and cash",
    [
      {
        pointReward: 50,
        cashReward: 5,
        participatedDetails: [points, { rewardType: "CASH_REWARD", reward: 5 }],
      },
    ],
    0,
    [points, { rewardType: "CASH_REWARD", reward: 5 }],
  ],
  ["points that are not summed up", [{ participatedDetails: [points] }], 0, []],
  ["points beside what is no record", spoilt, 50, []],
  ["what no card shows", [{ participatedDetails: [growth, failed] }], 0, []],
])("a login with %s", (_name, participations, told, outcomes) => {
  expect(rewardsOfLogin(participations)).toEqual({ points: told, outcomes });
});
