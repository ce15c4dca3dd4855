import { expect, test } from "vitest";

import { isWarrantyOver, shownManufacturingDate, warrantyTerms } from "./productWarranty";

const at = (year: number, month: number, day: number) => new Date(year, month - 1, day).getTime();
const registered = {
  manufacturingDateTime: at(2026, 2, 1),
  standardExpireDate: at(2028, 5, 7),
  standardWarrantyFinallyDate: at(2028, 2, 1),
  extendExpireDate: at(2029, 5, 7),
  warranties: [
    { type: "STANDARD", warrantyDuration: 24 },
    { type: "REGISTER_EXTENSION", warrantyDuration: 12 },
  ],
  participatedResponse: {
    participatedDetails: [
      { rewardType: "EXTENDED_WARRANTY", reward: 6 },
      { rewardType: "EXTENDED_WARRANTY", reward: 3, grantStatus: "WAITING_FOR_APPROVAL" },
    ],
  },
};

test("warranty and its extension, with what a campaign has granted", () => {
  expect(warrantyTerms(registered, "MY")).toEqual({
    standard: { months: 24, until: "07-05-2028" },
    extended: { months: 18, until: "07-11-2029" },
  });
  expect(warrantyTerms({ ...registered, extendExpireDate: null }, "MY")).toBeUndefined();
});

test("in India the warranty runs from the manufacturing date until there is an invoice", () => {
  const product = { manufacturingDate: "2026-02" };
  expect(warrantyTerms(registered, "IN")?.standard.until).toBe("01-02-2028");
  expect(warrantyTerms({ ...registered, receipt: "/1.png" }, "IN")?.standard.until).toBe(
    "07-05-2028",
  );
  expect(shownManufacturingDate(product, registered, "IN", false)).toBe("01-02-2026");
  expect(shownManufacturingDate(product, registered, "IN", true)).toBe("2026-02");
  expect(shownManufacturingDate(product, registered, "MY", false)).toBe("2026-02");
});

test("the last day of a warranty counts in full", () => {
  const end = at(2026, 5, 7);
  const hour = 3600 * 1000;
  expect(isWarrantyOver({ estimateWarrantyEnd: end }, end + 23 * hour)).toBe(false);
  expect(isWarrantyOver({ estimateWarrantyEnd: end }, end + 25 * hour)).toBe(true);
  expect(isWarrantyOver({})).toBe(false);
});
