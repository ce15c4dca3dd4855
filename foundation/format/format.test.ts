import { afterEach, expect, test, vi } from "vitest";

import {
  addCpfStyle,
  brShippingAddressTrans,
  joinAddress,
  removeCharFromString,
  splitAddress,
  standardizeMobile,
  standardizePostCode,
} from "./brazil";
import { replaceEmoji } from "./emoji";
import { dateTurn, getMonthBeginEnd } from "./months";
import { moneyFormat, moneyOf, toDecimal2, usNumberFormat, usNumberHabletoFix } from "./numbers";

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [moneyFormat, "1234567.891", "1,234,567.891"],
  [moneyFormat, "-1234", "-1,234"],
  [moneyFormat, 100, "100"],
  [usNumberFormat, 0, "0"],
  [usNumberFormat, "", undefined],
  [usNumberFormat, NaN, "–"],
  [usNumberFormat, {}, "–"],
  [usNumberHabletoFix, 3, "3"],
  [usNumberHabletoFix, 3.46, "3.5"],
  [usNumberHabletoFix, NaN, "–"],
  [toDecimal2, "5", "5.00"],
  [toDecimal2, 1.005, "1.01"],
  [toDecimal2, 0.1 + 0.2 - 0.3, "0.00"],
  [toDecimal2, "many", false],
  [moneyOf, "450", 450],
  [moneyOf, 0.1 + 0.2, 0.3],
  [moneyOf, undefined, NaN],
  [addCpfStyle, "123456789-01", "123.456.789-01"],
  [removeCharFromString, "٠٩ ०९ ০৯ ௦௯ ၀၉ ０９ 09", "09090909090909"],
  [addCpfStyle, "12345", "12345"],
  [standardizePostCode, "12345678", "12345-678"],
  [standardizePostCode, "12345", "12345"],
  [standardizeMobile, "+55 (123) 45678-9012", "+55(123)45678-9012"],
  [standardizeMobile, "+5511987654321", "11987654321"],
  [brShippingAddressTrans, "Rua A,,,,,,,,,,Centro", "Rua A,Centro"],
  [dateTurn, "2024-09-05", "Sept 2024,05"],
  [replaceEmoji, "锯 เลื่อย Säge 12 #1 (a*b)!", "锯 เลื่อย Säge 12 #1 (a*b)!"],
  [replaceEmoji, "drill😀 1️⃣👍🏽© ❤️", "drill  "],
] as [(value: unknown) => unknown, unknown, unknown][])("%o of %j", (format, value, shown) => {
  expect(format(value)).toBe(shown);
});

test.each([
  ["Rua A, casa 2", "12", "Centro", "Rua A, casa 2,,,,,12,,,,,Centro"],
  ["Rua A", "", "Centro", "Rua A,,,,,,,,,,Centro"],
  // What would come back in another part.
  [" Rua A, ,", ",12", "Centro,,,,,Sul,", "Rua A,,,,,12,,,,,Centro,Sul"],
])("the parts %j, %j and %j come back from one text", (street, number, district, text) => {
  expect(joinAddress({ street, number, district })).toBe(text);
  expect(joinAddress(splitAddress(text))).toBe(text);
});

test("an address of another form lacks parts", () => {
  expect(splitAddress("Rua A, 12")).toEqual({ street: "Rua A, 12", number: "", district: "" });
});

test("a month's bounds do not depend on today", () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 31) });
  expect(getMonthBeginEnd(2027, 2)).toEqual({
    begin: new Date("2027-02-01T00:00:00").getTime(),
    end: new Date("2027-02-28T23:59:59").getTime(),
  });
  expect(getMonthBeginEnd(2027, 12).end).toBe(new Date("2027-12-31T23:59:59").getTime());
  expect(() => getMonthBeginEnd(2027, 0)).toThrow("年月参数错误");
});
