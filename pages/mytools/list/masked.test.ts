import { expect, test } from "vitest";

import { masked } from "./masked";

test.each([
  ["9845010151", 3, "984****151"],
  ["984501", 3, "9****1"],
  ["abcde", 2, "ab*de"],
  ["abcd", 2, "a**d"],
  ["李建国", 2, "李*国"],
  ["𠮷田", 2, "𠮷*"],
  ["a", 2, "a"],
  [null, 2, ""],
])("%s with %i signs at each end", (text, kept, expected) => {
  expect(masked(text, kept)).toBe(expected);
});
