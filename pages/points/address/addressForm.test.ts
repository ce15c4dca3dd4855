import { expect, test } from "vitest";

import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import type { ConsumerInfo } from "#/foundation/store/records";

import { obstacleTo } from "./addressChoice";
import { beginForm, missingIn, recordOf, withFound, withState, withText } from "./addressForm";

const memberIn = (country: string, more: object = {}) =>
  ({ id: 1, country, name: "Ana", cellphone: "4199", ...more }) as ConsumerInfo;

const brazilian: ShippingAddress = {
  id: 7,
  version: 2,
  shippingUserName: "Ana",
  shippingUserPhone: "4199",
  shippingUserEmail: "ana@mail.example",
  shippingLine1: "Rua A,,,,,5,,,,,Centro",
  shippingState: "Paraná",
  shippingCity: "Curitiba",
  shippingPostcode: "80010-000",
  country: "Brazil",
  cpf: "52998224725",
  flag: 1,
};
const malaysian: ShippingAddress = {
  ...brazilian,
  shippingLine1: "Lot 5",
  shippingLine2: "Jalan 2",
  shippingState: "Johor",
  shippingCity: "Muar",
  shippingPostcode: "84000",
  country: "Malaysia",
};

test.each([
  ["Brazil", "BR", true, brazilian, 1, "Rua A,5,Centro, Curitiba,Paraná,Brazil"],
  ["a gift by post", "MY", true, malaysian, 1, "Lot 5Jalan 2 Muar,Johor,Malaysia"],
  ["a home that is corrected", "MY", false, malaysian, 1, "Lot 5Jalan 2 Muar,Johor,Malaysia"],
  [
    "a home without a street",
    "MY",
    false,
    { ...malaysian, shippingLine1: "" },
    0,
    "ana@mail.example",
  ],
  ["a new one by e-mail", "MY", false, { ...malaysian, flag: undefined }, 0, "ana@mail.example"],
])("stores %s", (_name, country, isPostalGift, item, flag, shippingAddress) => {
  const member = memberIn(country);
  const record = recordOf(beginForm(member, item), member, isPostalGift, item);
  expect(record).toMatchObject({ id: 7, version: 2, flag, shippingAddress });
  expect(record.cpf).toBe(country === "BR" ? "52998224725" : undefined);
});

test.each([
  ["that is whole", "52998224725", true],
  ["that lacks a digit, which nobody could save", "5299822472", false],
])("a tax number %s is locked or not", (_name, cpf, isLocked) => {
  const { locked } = beginForm(memberIn("BR"), { ...brazilian, cpf });
  expect(locked.includes("cpf")).toBe(isLocked);
});

test("commas at the end of a part do not shift the others", () => {
  const member = memberIn("BR");
  const typed = withText(beginForm(member, brazilian), "number", "5,");
  expect(recordOf(typed, member, true).shippingLine1).toBe("Rua A,,,,,5,,,,,Centro");
  expect(missingIn(withText(typed, "number", ","), member, true)).toBe("number");
});

test("a postcode brings its own place, and leaves the rest to the member", () => {
  const begun = beginForm(memberIn("BR"), brazilian);
  const known = withFound(begun, "13800-000", { state: "São Paulo", city: "Mogi Mirim" });
  expect(known.values).toMatchObject({ shippingCity: "Mogi Mirim", street: "", number: "5" });
  expect(known.locked).toEqual(expect.arrayContaining(["shippingState", "shippingCity"]));
  expect(known.locked).not.toContain("street");

  const typed = withText(known, "street", "Rua B");
  expect(withFound(typed, "13800-000", { city: "Mogi Mirim" }).values.street).toBe("Rua B");
  expect(withState(typed, "Bahia").values.shippingCity).toBe("Mogi Mirim");

  const unknown = withFound(typed, "99999-999", null);
  expect(unknown.values).toMatchObject({ shippingState: "", shippingCity: "", street: "" });
  expect(unknown.locked).toContain("street");
});

test.each([
  ["BR", { ...brazilian, shippingLine1: "Rua A,,,,,,,,,,Centro" }, true, {}, "incomplete"],
  ["BR", { ...brazilian, shippingLine1: "Rua A,,,,,,,,,,Centro" }, false, {}, undefined],
  ["BR", { ...brazilian, shippingUserEmail: "" }, true, {}, "noEmail"],
  ["BR", { ...brazilian, cpf: "" }, true, {}, "noTaxNumber"],
  ["BR", { ...brazilian, cpf: "" }, true, { cpf: "52998224725" }, undefined],
  ["MY", { ...malaysian, flag: 0 }, true, {}, "incomplete"],
  ["MY", { ...malaysian, flag: 0 }, false, {}, undefined],
])("%s: %j for a gift by post (%s)", (country, address, isPostalGift, more, obstacle) => {
  expect(obstacleTo(address, memberIn(country, more), isPostalGift)).toBe(obstacle);
});
