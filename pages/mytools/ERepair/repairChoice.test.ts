import { expect, test } from "vitest";

import { afterPress, coveredUntil } from "./repairChoice";

test.each([
  ["a first tool", [], 1, [1]],
  ["a third tool", [1, 2], 3, [1, 2, 3]],
  ["a fourth tool", [1, 2, 3], 4, undefined],
  ["a picked one of three", [1, 2, 3], 2, [1, 3]],
])("a press on %s", (_case, picked, id, after) => {
  expect(afterPress(picked, id)).toEqual(after);
});

test.each([
  ["full service that ends later", 2, 1, 2],
  ["full service that ends sooner", 1, 2, 2],
  ["no full service", null, 2, 2],
  ["full service alone", 2, undefined, undefined],
])("a tool with %s", (_case, fsExpireDate, extendExpireDate, end) => {
  expect(coveredUntil({ id: 1, name: "", fsExpireDate, extendExpireDate })).toBe(end);
});
