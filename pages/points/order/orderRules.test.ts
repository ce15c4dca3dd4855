import { expect, test } from "vitest";

import type { GiftRow } from "#/foundation/member/gifts";

import { obstacleTo, pricedAt } from "./orderRules";

const end = Date.UTC(2024, 2, 5);
const row: GiftRow = {
  productName: "Cap",
  points: 250,
  availableAmount: 3,
  item: { id: 1, name: "Cap" },
};
const order: Parameters<typeof obstacleTo>[0] = {
  row,
  count: 1,
  hasAddress: true,
  points: 500,
  ambrilPoints: 0,
};

test.each<[string, Partial<typeof order>, string | undefined]>([
  ["a balance that just suffices", { count: 2 }, undefined],
  ["a balance that is too low", { count: 3 }, "balance"],
  ["a balance that nobody knows", { count: 3, points: undefined }, undefined],
  ["no points left", { points: 0 }, "balance"],
  ["more than there are", { count: 4, hasAddress: false }, "stock"],
  ["none left", { row: { ...row, availableAmount: 0 } }, "stock"],
  [
    "no stock figure",
    { row: { ...row, availableAmount: undefined, points: 0 }, count: 999 },
    undefined,
  ],
  ["no address", { hasAddress: false, points: 0 }, "address"],
  ["no price", { row: { ...row, points: undefined } }, "price"],
  [
    "a gift for the other points",
    { row: { ...row, item: { ...row.item, giftTypeSubCategory: 1 } } },
    "balance",
  ],
])("an order with %s", (_name, change, obstacle) => {
  expect(obstacleTo({ ...order, ...change })).toBe(obstacle);
});

test("the price of a membership day ends with it", () => {
  const item = {
    ...row.item,
    membershipDayFlag: 1,
    membershipDayStartTime: end - 1000,
    membershipDayEndTime: end,
  };
  const special = { ...row, item, requiredPoints: 80 };
  expect(pricedAt(special, end)).toBe(special);
  expect(pricedAt(special, end + 1)).toEqual({ ...special, requiredPoints: undefined });
});
