import { expect, test } from "vitest";

import { mainStore } from "#/foundation/store/mainStore";

import { registrationItems } from "./registrationItems";

const form = {
  ...mainStore.getState().productRegister,
  scanType: "TEXT_REC",
  registerProductInfo: { baretool: "3601JK7100", sn: "401000001", purchaseDate: "2023-05-07" },
};
const part = (baretool: string) => ({ baretool, sn: "1", sku: "S", skuSerialNumber: "2" });
const components = [part("A"), part("B")];

test("a tool that is registered already stays out, its components go by their numbers", () => {
  const kit = { components, selected: components, isMainToolRegistered: true };
  const items = registrationItems(form, null, kit, "/files/1.png");
  expect(items).toMatchObject([
    { baretoolNum: "A", serialNumber: "1", fromOCR: true, ocrScreenShotUri: "/files/1.png" },
    { baretoolNum: "B", underKit: true, sku: "S", skuSerialNumber: "2" },
  ]);
});

test("the day of purchase is the phone's, and traces of an earlier scan stay behind", () => {
  const typed = { ...form, isManualRegister: true };
  const kit = { components, selected: [], isMainToolRegistered: false };
  const [item] = registrationItems(typed, null, kit, undefined);
  expect(item).toMatchObject({ mainProduct: true, underKit: true, sku: null });
  expect(item).not.toHaveProperty("fromOCR");
  expect(new Date(item!.purchaseDate!)).toEqual(new Date(2023, 4, 7));
});
