import { afterEach, expect, test } from "vitest";

import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";

import { labelOf, rowsOf, valueOf, withText } from "./addressRows";

const inMalaysia = {
  id: 1,
  openId: "one",
  country: "MY",
  consumerTypeDes: "Private User",
  states: "MY",
  province: "Penang",
  shippingAddress: "No. 8A, Jalan 13/6",
} satisfies ConsumerInfo;
const inBrazil = {
  ...inMalaysia,
  country: "BR",
  states: "BR",
  shippingAddress: "Rua A,,,,,12,,,,,Centro",
} satisfies ConsumerInfo;

const shown = (member: ConsumerInfo) =>
  rowsOf(member).map((row) => `${labelOf(row, member)}: ${valueOf(row, member)}`);

afterEach(() => {
  I18n.locale = "en";
});

test.each([
  [
    "in Malaysia",
    inMalaysia,
    "Country/Region: Malaysia; State: Penang; City/Town: ; Address: No. 8A, Jalan 13/6; Postcode: ",
  ],
  [
    "in Brazil",
    inBrazil,
    "Country/Region: Brazil; State: Penang; City/Town: ; Street/Avenue: Rua A; " +
      "Apartment/House number: 12; District/Neighborhood: Centro; Postcode: ",
  ],
  [
    "with an address in a country that the app has no name for",
    { ...inMalaysia, states: "DE", shippingAddress: undefined },
    "Country/Region: DE; State: Penang; City/Town: ; Address: ; Postcode: ",
  ],
  ["of an unknown type", { ...inMalaysia, consumerTypeDes: "Dealer" }, ""],
])("a member %s sees these rows", (_name, member, rows) => {
  expect(shown(member).join("; ")).toBe(rows);
});

test("Hong Kong's Chinese has one name for state and city", () => {
  const member = { ...inMalaysia, country: "HK" };
  expect([labelOf("province", member), labelOf("city", member)]).toEqual(["State", "City/Town"]);
  I18n.locale = "zh_hant";
  expect([labelOf("province", member), labelOf("city", member)]).toEqual(["地區", "地區"]);
});

test.each([
  [inMalaysia, "shippingAddress", "Lot 5,,,,,Jalan 2", "Lot 5,,,,,Jalan 2"],
  [inBrazil, "street", "Rua B,", "Rua B,,,,,12,,,,,Centro"],
  [inBrazil, "number", "", "Rua A,,,,,,,,,,Centro"],
  [{ ...inBrazil, shippingAddress: undefined }, "district", "Sul", ",,,,,,,,,,Sul"],
] as const)("%#: a new text changes its part of the address only", (member, row, text, address) => {
  expect(withText(member, row, text)).toEqual({ ...member, shippingAddress: address });
});
