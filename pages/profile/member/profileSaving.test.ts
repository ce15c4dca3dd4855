import { expect, test } from "vitest";

import type { ConsumerInfo } from "#/foundation/store/records";

import { withRows } from "./profileSaving";

const member: ConsumerInfo = {
  id: 1,
  openId: "one",
  country: "MY",
  consumerTypeDes: "Professional User",
};
const occupations = [{ id: 3, name: "Foreman" }];

test.each([
  ["that is listed", { jobDescriptionId: "3" }, occupations, undefined],
  ["that is not listed", { jobDescriptionId: 9 }, occupations, true],
  ["that is not given", {}, occupations, undefined],
  ["of its own words, without a list", { jobDescriptionName: "Others" }, [], true],
  [
    "of a private member",
    { jobDescriptionId: 9, consumerTypeDes: "Private User" },
    occupations,
    undefined,
  ],
])("a saved record says of an occupation %s", (_name, known, list, isOther) => {
  const stored = { ...member, ...known };
  const { isOther: said, ...rest } = withRows(stored, { name: "Ana" }, list);
  expect(said).toBe(isOther);
  const isPrivate = stored.consumerTypeDes === "Private User";
  expect(rest).toEqual({ ...stored, name: "Ana", isPrivate });
});
