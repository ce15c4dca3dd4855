import { expect, test } from "vitest";

import { addressLine } from "./placeNames";

test.each([
  [["14 Market Street", "", "Selangor"], "14 Market Street,Selangor"],
  [[null, "Klang", undefined], "Klang"],
  [["", " ", null], ""],
])("the address %j reads %j", (parts, line) => {
  expect(addressLine(...parts)).toBe(line);
});
