import { afterEach, beforeEach, expect, test, vi } from "vitest";

import type { CouponCode } from "#/foundation/api/coupons";
import { ApiFailure } from "#/foundation/api/http";
import type { AppStateName } from "#/platform/appState/contract";

import { awaitRedemption } from "./redemption";

type Answer = "open" | "redeemed" | "expired";

/** A phone at a counter. Codes and answers come when the test says so, in any order. */
function counter() {
  let state: AppStateName = "active";
  const watchers = new Set<(state: AppStateName) => void>();
  const heard: string[] = [];
  const codes: { resolve: (code: CouponCode) => void; reject: (failure: Error) => void }[] = [];
  const checks: { qrCode: string; signal: AbortSignal; answer: (answer: Answer) => void }[] = [];
  const end = awaitRedemption({
    appState: {
      current: () => state,
      watch: (watcher) => {
        watchers.add(watcher);
        return () => void watchers.delete(watcher);
      },
    },
    getCode: () =>
      new Promise((resolve, reject) => {
        codes.push({ resolve, reject });
      }),
    check: (qrCode, signal) =>
      new Promise((answer) => {
        checks.push({ qrCode, signal, answer });
      }),
    onCode: ({ qrCode }) => heard.push(qrCode),
    onNoCode: () => heard.push("no code"),
    onRedeemed: () => heard.push("redeemed"),
  });
  const settled = () => vi.advanceTimersByTimeAsync(0);
  return {
    heard,
    codes,
    checks,
    watchers,
    end,
    turn: (next: AppStateName) => {
      state = next;
      for (const watcher of watchers) watcher(next);
    },
    bring: (qrCode: string) => {
      codes.at(-1)!.resolve({ qrCode, displayCouponId: qrCode });
      return settled();
    },
    answer: (at: number, answer: Answer) => {
      checks[at]!.answer(answer);
      return settled();
    },
    /** The codes that are asked about in that time. */
    askedWithin: async (ms: number) => {
      const before = checks.length;
      await vi.advanceTimersByTimeAsync(ms);
      return checks.slice(before).map(({ qrCode }) => qrCode);
    },
  };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("asks only with a code and in the foreground, and stops all it has started", async () => {
  const phone = counter();
  phone.turn("background");
  phone.turn("active");
  expect(await phone.askedWithin(10_000)).toEqual([]);
  phone.turn("background");
  await phone.bring("A");
  expect(await phone.askedWithin(10_000)).toEqual([]);
  phone.turn("active");
  expect(await phone.askedWithin(2999)).toEqual([]);
  expect(await phone.askedWithin(3001)).toEqual(["A", "A"]);
  phone.end();
  phone.turn("active");
  expect(await phone.askedWithin(10_000)).toEqual([]);
  expect(vi.getTimerCount()).toBe(0);
  expect(phone.watchers.size).toBe(0);
});

test("replaces an expired code once, even if late answers say again that it has expired", async () => {
  const phone = counter();
  await phone.bring("A");
  expect(await phone.askedWithin(6000)).toEqual(["A", "A", "A"]);
  await phone.answer(0, "expired");
  await phone.answer(1, "expired");
  expect(phone.codes).toHaveLength(2);
  await phone.bring("B");
  await phone.answer(2, "expired");
  expect(phone.codes).toHaveLength(2);
  expect(await phone.askedWithin(2000)).toEqual(["B"]);
  expect(phone.heard).toEqual(["A", "B"]);
});

test("keeps asking when answers are late, without taking up all connections", async () => {
  const phone = counter();
  await phone.bring("A");
  expect(await phone.askedWithin(12_000)).toHaveLength(6);
  const waiting = phone.checks.map(({ signal }) => !signal.aborted);
  expect(waiting).toEqual([true, true, false, false, false, true]);
  // The first ones were only slow.
  await phone.answer(0, "redeemed");
  expect(phone.heard).toEqual(["A", "redeemed"]);
});

test("reports a missing code only while there is none to scan", async () => {
  const first = counter();
  first.codes[0]!.reject(new Error());
  await vi.advanceTimersByTimeAsync(0);
  expect(first.heard).toEqual(["no code"]);

  const renewal = counter();
  await renewal.bring("A");
  await renewal.askedWithin(4000);
  await renewal.answer(0, "expired");
  renewal.codes[1]!.reject(new Error());
  await vi.advanceTimersByTimeAsync(0);
  expect(renewal.heard).toEqual(["A"]);
  await renewal.answer(1, "expired");
  expect(renewal.codes).toHaveLength(3);

  // The coupon has run out as well: no seller can scan the old code, and there will be no other.
  const data = { messageList: [{ content: "COUPON017" }] };
  renewal.codes[2]!.reject(new ApiFailure({ status: 409, headers: new Headers(), data }));
  expect(await renewal.askedWithin(10_000)).toEqual([]);
  expect(renewal.heard).toEqual(["A", "no code"]);
});

test.each([
  ["once while it is awaited", false, ["A", "redeemed"]],
  ["no more after the end", true, ["A"]],
])("a redemption is reported %s", async (_when, hasEnded, heard) => {
  const phone = counter();
  await phone.bring("A");
  await phone.askedWithin(4000);
  if (hasEnded) phone.end();
  await phone.answer(1, "redeemed");
  await phone.answer(0, "redeemed");
  expect(phone.heard).toEqual(heard);
  expect(await phone.askedWithin(10_000)).toEqual([]);
});
