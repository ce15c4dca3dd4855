import { expect, test } from "vitest";

import { afterTick } from "./countdown";

test.each([
  ["a second", 1_004, 59],
  ["a look at the messages", 40_300, 20],
  ["an hour", 3_600_000, 0],
  ["a clock that was set back", -3_600_000, 59],
])("a countdown of a minute after %s", (_case, passedMs, left) => {
  expect(afterTick(60, 60_000, passedMs)).toBe(left);
});
