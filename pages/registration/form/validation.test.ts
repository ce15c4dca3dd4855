import { expect, test } from "vitest";

import { firstProblem } from "./validation";

const scanned = {
  isManualRegister: false,
  scanType: "QR_CODE",
  isBattery: false,
  isCharger: false,
  registerProductInfo: { purchaseDate: "2026-05-07", fromSeller: "Toolhouse" },
};
const typed = {
  ...scanned,
  isManualRegister: true,
  registerProductInfo: { ...scanned.registerProductInfo, baretool: "3601JK7100", sn: "401000001" },
};
const withSerial = (sn: string, flags: object) => ({
  ...typed,
  ...flags,
  registerProductInfo: { ...typed.registerProductInfo, sn },
});
const battery = { isBattery: true };
const charger = { isCharger: true };
const read = { isManualRegister: false, scanType: "TEXT_REC" };
const complete = { hasPicture: true, needsSeller: true };

test.each([
  ["a scanned tool", scanned, undefined],
  ["a typed tool", typed, undefined],
  ["a typed tool without its number", { ...typed, registerProductInfo: {} }, "error_baretool"],
  ["a tool with a battery's number", withSerial("AB12345678901", {}), "error_serial_number"],
  ["a battery", withSerial("AB1123456789", battery), undefined],
  ["a battery with a tool's number", withSerial("401000001", battery), "serialNumberHelp"],
  [
    "a typed battery with a further letter",
    withSerial("ABC1123456789", battery),
    "serialNumberHelp",
  ],
  ["the same from a nameplate", withSerial("ABC1123456789", { ...battery, ...read }), undefined],
  ["a charger without a date", withSerial("", charger), "error_manufacturingDate"],
  [
    "a charger taken for a battery",
    withSerial("AB1123456789", { ...battery, ...charger }),
    "serialNumberHelp",
  ],
  ["no purchase date", { ...scanned, registerProductInfo: {} }, "error_purchase"],
])("%s", (_name, form, problem) => {
  expect(firstProblem(form, complete)?.replace("registration.", "")).toBe(problem);
});

test("a seller is needed in some countries, a picture everywhere", () => {
  const form = { ...scanned, registerProductInfo: { purchaseDate: "2026-05-07" } };
  expect(firstProblem(form, complete)).toBe("registration.from_seller_error");
  const needs = { hasPicture: false, needsSeller: false };
  expect(firstProblem(form, needs)).toBe("registration.error_image_upload");
});
