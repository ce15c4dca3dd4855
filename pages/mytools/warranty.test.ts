import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { daysLeft, isWarrantyValid, runsFromManufacture, showsManufacturingDate } from "./warranty";

const now = Date.UTC(2027, 0, 15);
const hour = 3600 * 1000;

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

test.each([
  ["36 hours ahead", now + 36 * hour, "2 day(s)"],
  ["a day ahead", now + 24 * hour, "1 day(s)"],
  ["a moment ahead", now + 1, "1 day(s)"],
  ["now", now, "Expired"],
  ["at an unknown time", undefined, "Expired"],
])("a warranty that ends %s", (_case, end, text) => {
  expect(daysLeft(end)).toBe(text);
  expect(isWarrantyValid(end)).toBe(text !== "Expired");
});

const charger = { id: 1, name: "", isCharger: true, warrantySpecialRequestNewTool: true };
const drill = { ...charger, isCharger: false };

test.each([
  ["a new charger in India", charger, "IN", true, false],
  ["once its invoice is there", { ...charger, receiptImage: "a.png" }, "IN", false, true],
  ["elsewhere", charger, "MY", false, true],
  ["a new drill in India", drill, "IN", true, true],
])("the dates of %s", (_case, tool, country, dateTime, text) => {
  expect(runsFromManufacture(tool, country)).toBe(dateTime);
  expect(showsManufacturingDate(tool, country)).toBe(text);
});
