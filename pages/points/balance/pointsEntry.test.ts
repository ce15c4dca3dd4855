import { expect, test } from "vitest";

import { colors } from "#/common/looks/colors";
import type { RewardRecord } from "#/foundation/api/points";

import { entryOf, filterOf, typeNames } from "./pointsEntry";

const earned: RewardRecord = {
  rewardType: "POINTS_REWARD",
  rewardSubtype: "CAMPAIGN",
  rewardAmount: 1250,
  rewardTime: new Date(2024, 2, 5, 9, 30, 15).getTime(),
  triggerEvent: "CONSUMER_REGISTER_PRODUCT",
};
const ambril = { rewardType: "AMBRIL_POINTS_REWARD" };
const spent = { rewardSubtype: "REDEEM", rewardAmount: -100, triggerEvent: "GIFT_REDEEM" };
const referral = { triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER" };
const blue = "#005691";
const red = "#EA0016";
const black = colors.text;

test.each<[string, Partial<RewardRecord>, ...shown: (string | undefined)[]]>([
  ["a registration", {}, "Register Tools", "+ 1,250 Points", blue, "Approved"],
  ["one point", { rewardAmount: 1 }, "Register Tools", "+ 1 point", blue, "Approved"],
  [
    "half an Ambril point that waits",
    { ...ambril, rewardAmount: 0.5, status: 80 },
    "Register Tools",
    "+ 0.5 Ambril pt",
    blue,
    "Pending For Approval",
  ],
  ["a gift", spent, "Redeem Gift", "- 100 Points", red, undefined],
  [
    "a positive amount for a gift",
    { ...spent, rewardAmount: 100 },
    "Redeem Gift",
    "- 100 Points",
    red,
    undefined,
  ],
  [
    "expired Ambril points",
    { ...ambril, rewardSubtype: "EXPIRE", rewardAmount: -20 },
    "Ambril point expiration",
    "- 20 Ambril pts",
    red,
    undefined,
  ],
  [
    "a draw that was paid for",
    { ...spent, triggerEvent: "LUCKY_DRAW_POINTS_CONSUMPTION" },
    "Lucky Draw Points Consumption",
    "- 100 Points",
    red,
    undefined,
  ],
  [
    "a prize",
    { rewardSubtype: null, triggerEvent: "LUCKY_DRAW_POINTS_REWARD" },
    "Lucky Draw Point Prizes",
    "+ 1,250 Points",
    blue,
    undefined,
  ],
  [
    "an invoice by a seller",
    { triggerEvent: "CONSUMER_SELLER_UPLOAD_INVOICE", sourceUserCategory: "SELLER" },
    "Seller Upload Invoice",
    "+ 1,250 Points",
    blue,
    "Approved",
  ],
  ["a friend", referral, "User Referral", "+ 1,250 Points", blue, "Approved"],
  [
    "a friend with a tool",
    { ...referral, dependCondition: 1 },
    "Referral with tools",
    "+ 1,250 Points",
    blue,
    "Approved",
  ],
  [
    "something new",
    { triggerEvent: "BIRTHDAY" },
    "Adjusted Points",
    "+ 1,250 Points",
    blue,
    "Approved",
  ],
  [
    "points without a kind",
    { rewardSubtype: null },
    "Register Tools",
    "- 1,250 Points",
    red,
    "Approved",
  ],
  ["nobody knows how many", { rewardAmount: null }, "Register Tools", "–", black, "Approved"],
])("%s", (_name, record, title, text, color, status) => {
  const entry = entryOf({ ...earned, ...record }, typeNames(true));
  expect([entry?.title, entry?.amount.text, entry?.amount.color, entry?.status?.text]).toEqual([
    title,
    text,
    color,
    status,
  ]);
});

test("refused points are struck through, and the facts name seller and product", () => {
  const record = { ...earned, status: 99, productName: "Drill", sourceUserName: "Ana" };
  expect(entryOf(record, typeNames(false))).toMatchObject({
    facts: ["Time:05-03-2024 09:30", "Seller: Ana", "Product: Drill"],
    status: { text: "Rejected", color: red },
    amount: { isStruck: true },
  });
  expect(entryOf({ ...earned, ...spent, giftName: "Cap" }, typeNames(false))?.facts[1]).toBe(
    "Gift: Cap",
  );
});

test("what is not for members stays hidden", () => {
  const hidden = [
    { traceabilityId: 7 },
    { rewardAmount: 0, triggerEvent: "LUCKY_DRAW_GIFT_REWARD" },
  ];
  for (const record of hidden)
    expect(entryOf({ ...earned, ...record }, typeNames(true))).toBeUndefined();
});

test("outside of China nothing is called a lucky draw", () => {
  expect(Object.keys(typeNames(true))).toHaveLength(20);
  expect(Object.keys(typeNames(false))).toHaveLength(18);
  const prize = { ...earned, triggerEvent: "LUCKY_DRAW_POINTS_REWARD" };
  expect(entryOf(prize, typeNames(false))?.title).toBe("Adjusted Points");
});

test("a type is asked for by event, by subtype or by both kinds of points", () => {
  const both = "POINTS_REWARD,AMBRIL_POINTS_REWARD";
  expect(filterOf("")).toEqual({ rewardType: both, triggerEvent: "" });
  expect(filterOf("CONSUMER_COMMENTARY")).toEqual({
    rewardType: both,
    triggerEvent: "CONSUMER_COMMENTARY",
  });
  expect(filterOf("TOOL_REGISTRATION_REQUIRE")).toEqual({
    rewardType: both,
    dependCondition: 1,
    triggerEvent: "CONSUMER_REFERRAL_BY_CONSUMER",
  });
  expect(filterOf("POINT_EXPIRE")).toEqual({
    rewardType: "POINTS_REWARD",
    rewardSubtype: "EXPIRE",
    triggerEvent: "",
  });
});
