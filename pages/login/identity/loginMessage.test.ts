import { expect, test } from "vitest";

import { stepAfter, toLoginMessage } from "./loginMessage";

const security = { accessToken: "a", refreshToken: "r" };
const token = (country: string, phoneCountry = "MY") => ({
  token: { phoneCountry, consumer: { openId: "one", country }, security },
});
const served = ["MY", "IN"];

test.each<[string, object, readonly string[], object]>([
  ["a served member", token("MY"), served, { step: "loggedIn" }],
  ["a phone of another country", token("MY", "FR"), served, { step: "phoneNotServed" }],
  ["no phone country at all", token("MY", ""), served, { step: "phoneNotServed" }],
  ["a phone before the countries are known", token("MY", "FR"), [], { step: "loggedIn" }],
  ["a country without the app", token("DE"), served, { step: "countryNotServed", openId: "one" }],
  ["a logout", { logout: 1, errorCode: "A1" }, served, { step: "loggedOut" }],
  ["a refusal", { errorCode: "A1", openId: "two" }, served, { step: "refused", openId: "two" }],
  ["a missing phone", { errorCode: "A10026", nonce: "n" }, served, { step: "phoneMissing" }],
  ["no member", { token: { security } }, served, { step: "failed" }],
  [
    "one token of two",
    { token: { ...token("MY").token, security: { accessToken: "a" } } },
    served,
    { step: "failed" },
  ],
  ["something else", { height: 12 }, served, { step: "nothing" }],
])("%s", (_name, message, countries, step) => {
  expect(stepAfter(toLoginMessage({ ...message }), countries)).toMatchObject(step);
});
