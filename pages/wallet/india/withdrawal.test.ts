import { expect, test, vi } from "vitest";

import { ApiFailure } from "#/foundation/api/http";
import { walletApi } from "#/foundation/api/wallet";

import { balanceAfter, figuresOf } from "./rupees";
import { getUpiPayway, getUpiPaywayAccount, protectNumber } from "./upiAddress";
import {
  amountFault,
  exceedsDay,
  placeOrder,
  UnknownOutcome,
  wholeRupees,
  withdrawnToday,
} from "./withdrawal";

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

test("amounts that are missing count as 0, texts as numbers, and all are exact", () => {
  const cash = { balanceAmount: 0.1 + 0.2, processingAmount: "450", frozenAmount: 0.2 };
  expect(figuresOf(cash)).toEqual({
    available: 0.3,
    processing: 450,
    withdrawn: 0,
    total: 450.5,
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
  ["1,000", "1000"],
  ["9.50", "9"],
  ["₨ 450", "450"],
])("%j is typed for %s rupees", (typed, amount) => {
  expect(wholeRupees(typed)).toBe(amount);
});

const withdrawn = vi.spyOn(walletApi, "consumedToday");
const create = vi.spyOn(walletApi, "createCashbackOrder");
const reply = (data: unknown) => ({ data: { data } }) as never;

test.each([
  [600, 400, false],
  ["600.50", 400, false],
  [600, 401, true],
  [0, 1000, false],
  ["", 1000, false],
  [null, 1000, false],
  ["many", 1, true],
])("after %j today, %d more is too much: %s", async (today, amount, expected) => {
  withdrawn.mockResolvedValueOnce(reply(today));
  expect(exceedsDay(await withdrawnToday(), amount)).toBe(expected);
});

const answerOf = (status: number) => new ApiFailure({ status, headers: new Headers(), data: {} });
const broken = answerOf(500);
const ended = answerOf(401);

test.each<[string, Error, outcome: Error]>([
  ["no reply", new Error("timeout"), new UnknownOutcome()],
  ["a gateway's reply", answerOf(504), new UnknownOutcome()],
  ["a failure of the back end", broken, broken],
  ["the end of the login", ended, ended],
])("an order with %s", async (_name, failure, outcome) => {
  create.mockRejectedValueOnce(failure);
  const placed = placeOrder({ amount: 100, address: "priya@okaxis" }, "123456");
  expect(await placed.catch((caught: unknown) => caught)).toEqual(outcome);
});
