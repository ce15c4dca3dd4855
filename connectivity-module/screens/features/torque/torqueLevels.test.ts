import { expect, test } from "vitest";

import { ModeOfOperation } from "#/connectivity-module/nfc/fields/featureValues";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";

import { highest, jointTypeFor } from "./torqueLevels";

test.each([
  ["level H is a joint type of its own", highest, soft, false, levelH],
  ["but for tools that count it among the others", highest, soft, true, soft],
  ["a number keeps the joint type", 6, soft, false, soft],
  ["but after level H", 6, levelH, false, hard],
  ["and after any other mode", 6, ModeOfOperation.ECO, true, hard],
])("%s", (_what, level, jointType, isHighestNumbered, chosen) => {
  expect(jointTypeFor(level, { jointType, isHighestNumbered })).toBe(chosen);
});
