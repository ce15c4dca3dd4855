import { expect, test } from "vitest";

import { noticesOf, timeIn } from "./expiringPoints";

const day = (month: number, date: number, year = 2024) => new Date(year, month - 1, date).getTime();
const points = (serverTime: number, expireAmount = 200) =>
  ({ rewardType: "POINTS_REWARD", expireAmount, serverTime }) as const;

test.each<[string, closed: number | undefined, now: number, isShown: boolean]>([
  ["never closed", undefined, day(3, 10), true],
  ["the next day, in the next third", day(3, 10), day(3, 11), true],
  ["the same third", day(3, 21), day(3, 31), false],
  ["an earlier third than that of the closing", day(3, 21), day(3, 20), true],
  ["the same days of the next month", day(3, 5), day(4, 5), true],
  ["the same days of the next year", day(1, 5), day(1, 5, 2025), true],
])("a notice: %s", (_name, point, now, isShown) => {
  expect(noticesOf([points(now)], { point })).toHaveLength(isShown ? 1 : 0);
});

test("each kind has a notice of its own, which tells the last record if any is due", () => {
  const now = day(3, 15);
  const ambril = { ...points(now, 20), rewardType: "AMBRIL_POINTS_REWARD" } as const;
  expect(noticesOf([ambril], { point: now })).toEqual([
    { kind: "ambrilPoint", expireAmount: 20, serverTime: now },
  ]);
  expect(noticesOf([points(now), points(now + 1, 0), ambril], { ambrilPoint: now })).toEqual([
    { kind: "point", expireAmount: 0, serverTime: now + 1 },
  ]);
  expect(noticesOf([points(now, 0)], {})).toEqual([]);
});

test("testers can turn the clock both ways", () => {
  const closed = { point: day(3, 15) };
  expect(noticesOf([points(day(3, 16))], closed, day(3, 21))).toHaveLength(1);
  expect(noticesOf([points(day(3, 21))], closed, day(3, 16))).toHaveLength(0);
});

test.each([
  ["1710460800", 1710460800000],
  ["1710460800.25", 1710460800000],
  ["1710460800123", 1710460800123],
  ["1710460800.", undefined],
  [" 1710460800", undefined],
  ["12 March", undefined],
  ["99999999999999999999", undefined],
  ["", undefined],
])("the copied text %j", (text, time) => {
  expect(timeIn(text)).toBe(time);
});
