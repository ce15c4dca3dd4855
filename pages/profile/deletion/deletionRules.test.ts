import { expect, test } from "vitest";

import type { ConsumerInfo } from "#/foundation/store/records";

import { reasonsFor, serviceContact } from "./deletionRules";

const phone = { Hotline: "1800 1" };
const mail = { "Service Email": "help@tavik.example" };

test.each([
  ["MY", { ...phone, ...mail }, "1800 1"],
  ["MY", mail, "help@tavik.example"],
  ["TW", { ...phone, ...mail }, "help@tavik.example"],
  ["TW", phone, "1800 1"],
  ["TW", {}, undefined],
])("in %s with %o the service is reached at %s", (country, attributes, value) => {
  expect(serviceContact(country, attributes)?.value).toBe(value);
});

test.each([
  ["MY", false, 3],
  ["MY", true, 1],
  ["CN", true, 3],
])("in %s, with only a social account: %s, there are %i reasons", (country, isSocial, count) => {
  const member = { country, onlyLoginWithSocialLogin: isSocial } as ConsumerInfo;
  expect(reasonsFor(member)).toHaveLength(count);
});
