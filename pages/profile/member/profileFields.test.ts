import { expect, test } from "vitest";

import type { ConsumerInfo } from "#/foundation/store/records";

import { canChange, fieldsOf, isMarked, mayBeEmpty, valueOf } from "./profileFields";

const member = (consumerTypeDes: string, country: string, more: Partial<ConsumerInfo> = {}) => ({
  id: 1,
  openId: "one",
  consumerTypeDes,
  country,
  ...more,
});

/** "*": marked with a star, "!": never saved without a value, "=": a press does nothing. */
test.each([
  ["Private User", "CN", "name*! gender birthday cellphone email tradeId type= address"],
  ["Private User", "IN", "name*! gender cellphone email tradeId type= address"],
  [
    "Professional User",
    "CN",
    "name*! firmName gender birthday cellphone email tradeId type= gstNumber address",
  ],
  [
    "Professional User",
    "IN",
    "name*! gstNumber gender cellphone email tradeId type= firmName= address",
  ],
  [
    "Professional User",
    "BR",
    "name*! gstNumber gender birthday cellphone email tradeId type= firmName address",
  ],
  [
    "Corporate User",
    "CN",
    "name*! cellphone email*! tradeId type= firmName*!= gstNumber teamSize address",
  ],
  [
    "Corporate User",
    "IN",
    "name*! gstNumber*! cellphone email*! tradeId type= firmName*!= teamSize toolsTotal address",
  ],
  [
    "Corporate User",
    "BR",
    "name*! gstNumber* cellphone email*! tradeId type= firmName*!= teamSize toolsTotal address",
  ],
  [
    "Corporate User",
    "KE",
    "name*! gstNumber cellphone email tradeId type= firmName*!= teamSize toolsTotal address",
  ],
  ["Dealer", "MY", ""],
])("the profile of a %s in %s", (type, country, rows) => {
  const consumer = member(type, country);
  const shown = fieldsOf(consumer, country).map((field) =>
    [
      field.replace("consumerTypeDes", "type").replace("shippingAddress", "address"),
      isMarked(field, consumer) && "*",
      !mayBeEmpty(field, consumer) && "!",
      !canChange(field, consumer) && "=",
    ]
      .filter(Boolean)
      .join(""),
  );
  expect(shown.join(" ")).toBe(rows);
});

test.each([
  ["gender", { gender: "GENDER_NEUTRAL" }, "BR", "Gender neutral"],
  ["gender", { gender: "GENDER_NEUTRAL" }, "MY", ""],
  ["gender", { gender: 2 }, "MY", "Female"],
  ["tradeId", { trade: { type: "NORMAL", trade: "Wood", subTrade: "Joiner" } }, "MY", "Joiner"],
  ["tradeId", { trade: { type: "OTHERS", others: "Boats" } }, "MY", "Boats"],
  ["cellphone", { cellphone: "+55 019 99901-0145" }, "BR", "+55(019)99901-0145"],
  ["shippingAddress", { shippingAddress: "Rua A,,,,,,,,,,Centro" }, "BR", "Rua A,Centro"],
  ["toolsTotal", {}, "MY", ""],
] as const)("the row %s with %j in %s", (field, known, country, text) => {
  expect(valueOf(field, member("Corporate User", country, known))).toBe(text);
});
