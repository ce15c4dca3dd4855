import { expect, test } from "vitest";

import { diameterIn } from "./diameter";

test.each([
  ["6.", 6],
  ["6,05", 6.05],
  ["007", 7],
  ["١٢", 12],
  ["0", 0],
  ["99999", 99_999],
  ["99999.5", undefined],
  ["-a", undefined],
  [" ", undefined],
])("%j is read as %s", (text, diameter) => {
  expect(diameterIn(text)).toBe(diameter);
});
