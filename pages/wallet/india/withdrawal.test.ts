import { expect, test } from "vitest";

import { balanceAfter, figuresOf } from "./rupees";
import { getUpiPayway, getUpiPaywayAccount, protectNumber } from "./upiAddress";
import { amountFault, exceedsDay } from "./withdrawal";

test.each([
  ["abcdefghij", "abc****hij"],
  ["abcdefghi", "abc***ghi"],
  ["abcdef", "a****f"],
  ["abcde", "a***e"],
  ["abc", "a****c"],
  ["a", "a****a"],
  ["", "****"],
])("%j is shown as %s", (text, shown) => {
  expect(protectNumber(text)).toBe(shown);
});

test.each([
  ["tools.x@okaxis", "Google Pay", "to***.x@okaxis"],
  ["tools.x@OKAXIS", "UNKNOWN", "to***.x@OKAXIS"],
  ["tools.x@constructor", "UNKNOWN", "to***.x@constructor"],
  ["9845010161", "UNKNOWN", "984****161"],
])("%s belongs to %s", (paymentLinkId, app, shown) => {
  const link = { paymentLinkId, paymentLinkType: "UPI" };
  expect(getUpiPayway(link)).toBe(app);
  expect(getUpiPaywayAccount(link)).toBe(shown);
});

test("amounts that are missing count as 0, and sums stay exact", () => {
  expect(figuresOf({ balanceAmount: 0.1, frozenAmount: 0.2 })).toEqual({
    available: 0.1,
    processing: 0,
    withdrawn: 0,
    total: 0.3,
  });
  expect(figuresOf({}).total).toBe(0);
  expect(balanceAfter(1100.3, 1000)).toBe(100.3);
});

test.each([
  [0, 500, "wallet.withdrawEmpty"],
  [1001, 500, "wallet.max"],
  [500, 499.9, "wallet.insufficient"],
  [499, 499.9, undefined],
  [1000, 1000, undefined],
])("%d of %d rupees", (amount, balance, fault) => {
  expect(amountFault(amount, balance)).toBe(fault);
});

test.each([
  [600, 400, false],
  ["600.50", 400, false],
  [600, 401, true],
  [0, 1000, false],
  ["", 1000, false],
  [null, 1000, false],
  ["many", 1, true],
])("after %j today, %d more is too much: %s", (withdrawn, amount, expected) => {
  expect(exceedsDay(withdrawn, amount)).toBe(expected);
});
