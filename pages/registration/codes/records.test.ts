import { expect, test } from "vitest";

import { productFromCode, productFromNameplate } from "./records";

const info = {
  segmentThreeCn: "Drills",
  name: "Drill 18",
  productImage: "/drill.png",
  bu: "PT",
  serialNum: "123456789",
  isHeavyDuty: 1,
  baretoolNum: "9999999999",
  plantName: "Northplant",
  countryOfOrigin: "India",
  manufacturingDate: "2026-05",
};
const common = {
  segment3: "Drills",
  model: "Drill 18",
  image: "/drill.png",
  bu: "PT",
  sn: "123456789",
  isHeavyDuty: true,
  manufacturingDate: "2026-05",
};

test.each([
  ["QR_CODE", "3601JH0002123456789IN7aB3x"],
  ["DMC_CODE", "80103601JH00028011123456789"],
])("a tool read as %s keeps the number of its code", (scanType, currentScanCode) => {
  expect(productFromCode(info, { scanType, currentScanCode })).toEqual({
    ...common,
    baretool: "3601JH0002",
    plantName: "Northplant",
    countryOfOrigin: "India",
  });
});

test("a nameplate gives the number that the service knows, and no origin", () => {
  expect(productFromNameplate(info)).toEqual({
    ...common,
    baretool: "9999999999",
    countryOfOrigin: "",
  });
});

test("only the number 1 marks a heavy-duty tool", () => {
  const isHeavyDuty = "1" as unknown as number;
  expect(productFromNameplate({ ...info, isHeavyDuty }).isHeavyDuty).toBe(false);
});
