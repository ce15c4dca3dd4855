import { createElement } from "react";
import { afterEach, expect, test } from "vitest";

import { orderNumbersFor, readable, withNumbersInOrder } from "./numberOrder";

afterEach(() => orderNumbersFor("en"));

test.each([
  ["a phone number", "الهاتف: +212 612-010 192", "الهاتف: [+212 612-010 192]"],
  ["with an area in brackets", "(021) 345 678", "[(021) 345 678]"],
  ["partly hidden", "إلى 984501**** الآن", "إلى [984501****] الآن"],
  ["a date and its time", "الوقت: 02-12-2026 17:59", "الوقت: [02-12-2026 17:59]"],
  ["an amount below nothing", "الرصيد -12", "الرصيد [-12]"],
  ["two dates", "من 02-12-2026 إلى 05-12-2026", "من [02-12-2026] إلى [05-12-2026]"],
  ["a date in brackets", "تنتهي (02-12-2026)", "تنتهي ([02-12-2026])"],
  ["numbers that stay whole", "(5) نقاط، 1,050 من 46% في 17:59", "(5) نقاط، 1,050 من 46% في 17:59"],
  ["an address", "العنوان: 12 Market Street, Rabat", "العنوان: [12 Market Street, Rabat]"],
  ["a measure", "بطارية 18V جديدة", "بطارية [18V] جديدة"],
  ["from one day to another", "الصلاحية: 02-12 ~ 05-12", "الصلاحية: [02-12] ~ [05-12]"],
  ["one reward and another", "50 RM + 200 نقطة", "[50 RM] + 200 نقطة"],
  ["the name of a tool", "RTH 18V-34 CF", "RTH 18V-34 CF"],
])("%s", (_name, text, ordered) => {
  const marked = withNumbersInOrder(text).replaceAll("\u2066", "[").replaceAll("\u2069", "]");
  expect(marked).toBe(ordered);
});

test("a sign before an Arabic sentence leaves it the right way round", () => {
  const sign = createElement("i");
  expect(readable([sign, " تسري"])).toEqual([sign, " تسري"]);
  orderNumbersFor("ar");
  expect(readable([sign, " تسري"])).toEqual(["\u200f", expect.anything(), " تسري"]);
  expect(readable([sign, " Tavik"])).toEqual([expect.anything(), " Tavik"]);
});
