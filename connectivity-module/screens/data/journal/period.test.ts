import { expect, test } from "vitest";

import { activityOf } from "#/connectivity-module/state/journal/activity";

import { lastPeriod, offeredTimes } from "./period";

const at = (day: number, hour: number) => new Date(2026, 4, day, hour).getTime();

test("two hours make one period, which cannot be changed", () => {
  const journal = activityOf([at(11, 8), at(11, 9)]);
  const period = { from: at(11, 8), to: at(11, 10) };
  expect(lastPeriod(journal)).toEqual(period);
  expect(offeredTimes(journal, "from", period)).toEqual([[at(11, 8)]]);
  expect(offeredTimes(journal, "to", period)).toEqual([[at(11, 10)]]);
});

test("each end of a period leaves more than an hour to the other one", () => {
  const journal = activityOf([at(11, 8), at(11, 9), at(12, 7), at(12, 23)]);
  expect(lastPeriod(journal)).toEqual({ from: at(12, 7), to: at(13, 0) });
  const period = { from: at(11, 9), to: at(12, 8) };
  expect(offeredTimes(journal, "from", period)).toEqual([[at(11, 8), at(11, 9)]]);
  expect(offeredTimes(journal, "to", period)).toEqual([[at(12, 8)], [at(13, 0)]]);
  expect(offeredTimes(journal, "from", { ...period, to: at(11, 10) })).toEqual([[at(11, 8)]]);
});
