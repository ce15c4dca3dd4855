import { expect, test } from "vitest";

import type { GiftRecord } from "#/foundation/api/gifts";

import { giftRowOf, type GiftSort, inOrder, isRedeemable } from "./giftRows";

const now = Date.UTC(2024, 2, 5);
const priced = (valueInt1: number, valueStr1?: string) => ({
  category: "CONSUMER",
  subcategory: valueStr1 ? "TYPE" : "UNIFORM",
  valueInt1,
  valueStr1,
});
const gift: GiftRecord = {
  id: 1,
  name: "Cap",
  dimensionConsumer: 0,
  giftDetails: [priced(500)],
};
const buyer = { consumerTypeId: 12, membershipLevel: 2 };
const rowOf = (change: Partial<GiftRecord>) => giftRowOf({ ...gift, ...change }, buyer, now);
const membershipDay = {
  membershipDayFlag: 1,
  membershipDayStartTime: now - 1,
  membershipDayEndTime: now,
  giftMembershipDayDetails: [
    { membershipLevel: 1, requiredPoints: 450 },
    { membershipLevel: 2, requiredPoints: 400 },
  ],
};

test.each<[string, Partial<GiftRecord>, object]>([
  ["one price for all", {}, { points: 500, item: { unlimitedTime: 1 } }],
  ["no price", { giftDetails: null }, { points: undefined, img: undefined }],
  [
    "a price for each type of user",
    { dimensionConsumer: 6, giftDetails: [priced(700, "11"), priced(600, "12")] },
    { points: 600 },
  ],
  [
    "stock and picture",
    {
      totalQuantity: 10,
      consumedTimes: 4,
      giftDetails: [
        { category: "IMAGE", subcategory: "URL", valueStr1: "a.png", remark: "Y" },
        { category: "IMAGE", subcategory: "URL", valueStr1: "b.png" },
      ],
    },
    { availableAmount: 6, img: "a.png" },
  ],
  ["the last moment of a membership day", membershipDay, { points: 500, requiredPoints: 400 }],
  [
    "the moment after it",
    { ...membershipDay, membershipDayEndTime: now - 1 },
    { points: 500, requiredPoints: undefined },
  ],
])("a gift with %s", (_name, change, row) => {
  expect(rowOf(change)).toMatchObject(row);
});

test.each<[string, Partial<GiftRecord>]>([
  ["one to come", { unlimitedTime: 1, startTime: now + 1 }],
  ["one that is over", { unlimitedTime: 1, endTime: now - 1 }],
  ["one for other users", { dimensionConsumer: 6, giftDetails: [priced(700, "11")] }],
  ["one that would be free", { dimensionConsumer: 6, giftDetails: [priced(0, "12")] }],
  ["one priced in another way", { dimensionConsumer: 3 }],
])("not offered: %s", (_name, change) => {
  expect(rowOf(change)).toBeUndefined();
});

test.each<[GiftSort, string]>([
  ["popular", "dear none old young special ambril"],
  ["new_arrival", "dear none old young special ambril"],
  ["sort_by_point_desc", "dear ambril young old special none"],
  ["sort_by_point_asc", "special old young ambril dear none"],
  ["redeem_limit", "special ambril"],
])("gifts by %s", (sort, names) => {
  const row = (name: string, points: number | undefined, createDatetime: number, more = {}) => ({
    productName: name,
    points,
    item: { id: name, name, createDatetime },
    ...more,
  });
  const special = { id: "special", name: "special", createDatetime: 5, membershipDayFlag: 1 };
  const ambril = { id: "ambril", name: "ambril", createDatetime: 9, giftTypeSubCategory: 1 };
  const rows = [
    row("dear", 900, 1),
    row("none", undefined, 2),
    row("old", 100, 3),
    row("young", 100, 4),
    row("special", 800, 5, { item: special, requiredPoints: 90 }),
    row("ambril", 100.5, 9, { item: ambril }),
  ];
  const sorted = inOrder(rows, sort, { points: 99.6, ambrilPoints: 100.5 });
  expect(sorted.map(({ productName }) => productName).join(" ")).toBe(names);
});

test("a gift can be redeemed while some are left, or while the stock is unknown", () => {
  const withStock = (availableAmount?: number) =>
    isRedeemable({ productName: "Cap", item: { ...gift, unlimitedTime: 1 }, availableAmount });
  expect([undefined, 1, 0, -2].map(withStock)).toEqual([true, true, false, false]);
});
