import { expect, test } from "vitest";

import { presetSpeeds, speedsFrom, withSpeed } from "./speedLevels";

test.each([
  [
    "a raised level lifts those above it",
    { speeds: [3400, 5000, 6000, 6000, 9800], level: 1, rpm: 7000 },
    [3400, 7000, 7000, 7000, 9800],
  ],
  [
    "a lowered level takes those below it along, but for the first one",
    { speeds: [3400, 5000, 6600, 8200, 9800], level: 3, rpm: 3200 },
    [3400, 3200, 3200, 3200, 9800],
  ],
  [
    "a level that the tool no longer has",
    { speeds: [3400, 9800], level: 3, rpm: 5000 },
    [3400, 9800],
  ],
])("%s", (_what, { speeds, level, rpm }, after) => {
  expect(withSpeed(speeds, level, rpm)).toEqual(after);
});

test.each([
  [3400, 33, 9800, [3400, 5600, 7600, 9800]],
  [2600, 25, 7400, [2600, 4200, 5800, 7400]],
  [2700, 24, 7300, [2700, 4200, 5800, 7400]],
])("a grinder that starts at %i", (slowest, choices, fastest, presets) => {
  expect(speedsFrom(slowest)).toHaveLength(choices);
  expect(speedsFrom(slowest).at(-1)).toBe(fastest);
  expect(presetSpeeds(4, slowest)).toEqual(presets);
});
