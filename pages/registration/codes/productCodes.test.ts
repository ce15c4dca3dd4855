import { expect, test } from "vitest";

import { checkProductType } from "./productCodes";

const qr = { format: "QR_CODE", type: "qr" };
const dataMatrix = { format: "DATA_MATRIX", type: "datamatrix" };
const tool = "3601JH0002123456789IN7aB3x";

test.each([
  [
    "QR code of a tool",
    { ...qr, data: tool },
    {
      type: "productSerial",
      productCode: tool,
      baretool: "3601JH0002",
      serial: "123456789",
      plant: "IN7",
      scramble: "aB3x",
    },
  ],
  [
    "with a plant of four characters",
    { ...qr, data: "3601JH0002123456789IN7ZaB3x" },
    { serial: "123456789", plant: "IN7Z", scramble: "aB3x" },
  ],
  [
    "printed as a web address",
    { ...qr, data: `https://code.example/t/${tool}` },
    { type: "productSerial", productCode: tool },
  ],
  [
    "QR code of a box",
    { ...qr, data: `06019H0001${tool}` },
    { type: "boxSerial", sku: "06019H0001", baretool: "3601JH0002", serial: "123456789" },
  ],
  [
    "code of an old box",
    { ...qr, data: "drill 18V|0601918200|12-345" },
    { type: "oldCode", productCode: "drill 18V|0601918200|12-345" },
  ],
  [
    "Data Matrix code of a tool, elements apart",
    { ...dataMatrix, data: "91ABCDEFGHIJ12\u001D240IN7\u001D80103601JH0002\u001D80111234567890" },
    {
      type: "productSerial",
      productCode: "91ABCDEFGHIJ12240IN780103601JH000280111234567890",
      baretool: "3601JH0002",
      serial: "1234567890",
      plant: "IN7",
    },
  ],
  [
    "in brackets, without what is optional, from a phone that knows only the type",
    { type: "org.iso.DataMatrix", data: "(8010)3601JH0002(8011)123456789" },
    { baretool: "3601JH0002", serial: "123456789", plant: undefined },
  ],
  [
    "Data Matrix code of a box",
    { ...dataMatrix, data: "010316514012345611260131211234567892403K1" },
    {
      type: "boxSerial",
      gtin: "03165140123456",
      date: "260131",
      serial: "123456789",
      plant: "3K1",
    },
  ],
  [
    "the same without its plant",
    { ...dataMatrix, data: "0103165140123456112601312112345678" + "9" },
    { type: "boxSerial", serial: "123456789", plant: undefined },
  ],
])("%s", (_name, barcode, parsed) => {
  expect(checkProductType(barcode)).toMatchObject(parsed);
});

test.each([
  ["small letter in the bare-tool number", { ...qr, data: tool.replace("JH", "Jh") }],
  ["web address that ends with a slash", { ...qr, data: `https://code.example/${tool}/` }],
  ["old box code with a bar too many", { ...qr, data: "drill|18V|0601918200|12-345" }],
  ["QR text that is reported as a text", { format: "QR_CODE", type: "TEXT", data: tool }],
  ["Data Matrix code of another maker", { ...dataMatrix, data: "0104006381333931" }],
])("not ours: %s", (_name, barcode) => {
  expect(checkProductType(barcode)).toBe(false);
});
