import { expect, test } from "vitest";

import { featuresOf } from "./features";

test.each([
  ["Rotary Hammer RTH 18V-24 C", "IN", ["healthAndSafety"]],
  ["Angle Grinder ANX 18V-15 SC", "IN", []],
  ["Angle Grinder ANX 18V-15 SC", "BR", ["dustFreeSystem"]],
  [
    "Rotary Hammer RTH 18V-40 C",
    "BR",
    ["healthAndSafety", "brushlessMotor", "connectivity", "dustFreeSystem"],
  ],
])("the features of a %s in %s", (name, country, features) => {
  expect(featuresOf(name, country)).toEqual(features);
});
