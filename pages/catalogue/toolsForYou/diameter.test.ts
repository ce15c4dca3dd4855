import { expect, test } from "vitest";

import { diameterIn, typeDiameter } from "./diameter";

test.each([
  ["6,05", "6,05", 6.05],
  ["6.", "6.", 6],
  ["007", "7", 7],
  ["0", "0", 0],
  ["١٢", "12", 12],
  ["99999", "99999", 99_999],
  ["100000", "10000", 10_000],
  ["99999.5", "99999.", 99_999],
  ["-a", "", undefined],
])("whoever types %j key by key reads %j", (keys, shown, diameter) => {
  let text = "";
  for (const key of keys) text = typeDiameter(text + key, text);
  expect(text).toBe(shown);
  expect(diameterIn(text)).toBe(diameter);
});
