import { expect, test, vi } from "vitest";

import { ApiFailure } from "#/foundation/api/http";
import { walletApi } from "#/foundation/api/wallet";
import { LoginEndedFailure, memberSession } from "#/foundation/session/memberSession";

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

const lost = new Error("timeout");
const answerOf = (status: number) => new ApiFailure({ status, headers: new Headers(), data: {} });
const broken = answerOf(500);
const order = { amount: 100, address: "priya@okaxis" };

test.each<[string, Error, before: number | undefined, today: unknown[], outcome: unknown]>([
  ["no reply, and so much more was withdrawn", lost, 600.1, ["700.1"], undefined],
  ["a broken reply, and so much more was withdrawn", broken, 0, [100], undefined],
  ["a broken reply, and no more was withdrawn", broken, 100, [100], broken],
  ["a gateway's reply, and no more was withdrawn", answerOf(504), 100, [100], new UnknownOutcome()],
  ["a broken reply, and a new day", broken, 600, [100], new UnknownOutcome()],
  ["no reply yet, and no more was withdrawn", lost, 100, [100], new UnknownOutcome()],
  ["no reply to either question", lost, 0, [lost], new UnknownOutcome()],
  ["what was withdrawn before is asked for once more", lost, undefined, [50, 150], undefined],
  ["it was never known", broken, undefined, [lost, 100], new UnknownOutcome()],
])("an order: %s", async (_name, failure, withdrawnBefore, today, outcome) => {
  create.mockRejectedValueOnce(failure);
  for (const answer of today)
    if (answer === lost) withdrawn.mockRejectedValueOnce(lost);
    else withdrawn.mockResolvedValueOnce(reply(answer));
  const placed = placeOrder({ ...order, withdrawnBefore }, "123456");
  expect(await placed.catch((caught: unknown) => caught)).toEqual(outcome);
});

test("if the login has ended, the failure says so, and no order is looked for", async () => {
  const ended = answerOf(401);
  withdrawn.mockClear();
  create.mockRejectedValueOnce(ended);
  const placed = placeOrder({ ...order, withdrawnBefore: 0 }, "123456");
  await expect(placed).rejects.toBe(ended);
  expect(withdrawn).not.toHaveBeenCalled();
});

test("nothing is withdrawn from the cash of whoever has logged in meanwhile", async () => {
  create.mockClear();
  withdrawn.mockImplementationOnce(async () => {
    memberSession.end("loggedOut");
    throw lost;
  });
  await expect(placeOrder(order, "123456")).rejects.toThrow(LoginEndedFailure);
  expect(create).not.toHaveBeenCalled();
});
