import { expect, test } from "vitest";

import { dateColumns, positionsOf, tripleAt } from "./dateColumns";

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
const today = new Date(2024, 2, 15);

test.each([
  ["this month ends today", [2024, 3, 1], "2024", "Mar", "15"],
  ["an earlier month of this year is whole", [2024, 2, 1], "2024", "Mar", "29"],
  ["an earlier year has all months", [2023, 2, 1], "2024", "Dec", "28"],
  ["1904 was a leap year", [1904, 2, 1], "2024", "Dec", "29"],
])("%s", (_name, date, lastYear, lastMonth, lastDay) => {
  const columns = dateColumns(positionsOf(date), today, months, true);
  expect(columns.map((rows) => rows.at(-1))).toEqual([lastYear, lastMonth, lastDay]);
  expect(columns.map((rows) => rows[0])).toEqual(["1901", "Jan", "1"]);
});

test("a manufacturing date has no day", () => {
  expect(dateColumns([0, 0], today, months, false)).toHaveLength(2);
});

test.each([
  [
    [0, 0, 0],
    [1901, "01", "01"],
  ],
  [
    [99, 9, 4],
    [2000, 10, "05"],
  ],
])("positions %j give %j", (positions, triple) => {
  expect(tripleAt(positions)).toEqual(triple);
});
