import { expect, test } from "vitest";

import type { ProductRegisterState } from "#/foundation/store/records";
import { productRegisterReducer } from "#/foundation/store/slices/productRegister";

import { toolsOfRun } from "./registeredTools";

const empty = productRegisterReducer(undefined, { type: "" });
const drill = { baretool: "3601JK7100", sn: "412000001" };
const battery = { baretool: "1607A350A1", sn: "412000001" };

/** Each card as "tool, record, invoice". */
const cards = (run: Partial<ProductRegisterState>) =>
  toolsOfRun({ ...empty, ...run }).map(
    ({ productInfo, registerProductSuccessInfo: { id }, invoice }) =>
      `${productInfo.baretool} ${id} ${invoice}`,
  );

const skipped = {
  registerProductInfo: drill,
  registerProductSuccessInfo: { id: 1 },
  kitRegisterProductInfo: [battery, battery],
  kitRegisterProductSuccessInfo: [{ id: 2 }, { id: 3 }],
};
const listed = toolsOfRun({ ...empty, ...skipped });
const kitIsListed = { ...skipped, kitRegisterProductInfo: [], registerProductList: listed };

test.each<[string, Partial<ProductRegisterState>, string[]]>([
  ["a kit with two equal batteries", skipped, ["3601JK7100 1 ", "1607A350A1 2 ", "1607A350A1 3 "]],
  [
    "a further tool was scanned, but not registered",
    { ...kitIsListed, registerProductInfo: { baretool: "3611J10024", sn: "412000009" } },
    ["3601JK7100 1 ", "1607A350A1 2 ", "1607A350A1 3 "],
  ],
  [
    "a further tool with an invoice of its own",
    {
      registerProductList: listed.slice(0, 1),
      registerProductInfo: { ...drill, sn: "412000002" },
      registerProductSuccessInfo: { id: 4 },
      invoice: "b.pdf",
    },
    ["3601JK7100 1 ", "3601JK7100 4 b.pdf"],
  ],
  [
    "the same numbers without a record",
    { registerProductList: listed.slice(0, 1), registerProductInfo: drill },
    ["3601JK7100 1 "],
  ],
])("%s", (_name, run, expected) => {
  expect(cards(run)).toEqual(expected);
});
