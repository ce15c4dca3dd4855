import { expect, test } from "vitest";

import { diameterIn, typeDiameter } from "./diameter";

test.each([
  ["6.5", ["6", "6.", "6.5"], [6, 6, 6.5]],
  ["6,05", ["6", "6,", "6,0", "6,05"], [6, 6, 6, 6.05]],
  ["007", ["0", "0", "7"], [0, 0, 7]],
  ["100000", ["1", "10", "100", "1000", "10000", "10000"], [1, 10, 100, 1000, 10000, 10000]],
  [
    "99999.5",
    ["9", "99", "999", "9999", "99999", "99999.", "99999."],
    [9, 99, 999, 9999, 99999, 99999, 99999],
  ],
  ["-a", ["", ""], [undefined, undefined]],
])("typing %s", (keys, shown, values) => {
  let text = "";
  const seen = keys.split("").map((key) => (text = typeDiameter(text + key, text)));
  expect(seen).toEqual(shown);
  expect(seen.map(diameterIn)).toEqual(values);
});
