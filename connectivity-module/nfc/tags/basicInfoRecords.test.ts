import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { isSt25DVK, isSt25DVKC, ProductCode } from "../drivers/productCode";
import { noBytes } from "../kit/codec";
import { ndef, type NdefRecord } from "../kit/ndef";
import { decodeText, uriRecord } from "../kit/ndefRecords";
import { BasicInfoField } from "./basicInfo";
import { basicInfoRecords, extractProtocol, readBasicInfo } from "./basicInfoRecords";
import { checkBasicInfoSize } from "./basicInfoSize";

const uid = "04a1b2c3d4e5f6";
const info = {
  appLinkUrl: "https://tool.tradeloom.example/36010e5b2d4a12300102",
  moduleType: "1",
  protocolVersion: "1.2.0",
  brand: "Tavik",
  productNumber: "3601NF0110",
  productName: "QTC 18V-30 P Pro",
  serialNumber: "123000258",
};

const tagWith = (records: readonly NdefRecord[]) => ({
  uidString: uid,
  readNdef: () => Promise.resolve(records),
});
const link = uriRecord(info.appLinkUrl);
const tagWithFields = (hex: string) =>
  tagWith([link, { tnf: 1, type: "T", payload: fromHex(hex) }]);

test.each([
  ["1.0.0", 15],
  ["1.1.0", 19],
  ["1.2.0", 31],
])("a tag of version %s is read back, with a signature of %i bytes", async (version, length) => {
  const signed = { ...info, protocolVersion: version };
  const records = basicInfoRecords(signed, uid);
  expect(await readBasicInfo(tagWith(records))).toEqual(signed);
  expect(await readBasicInfo(tagWith(records), "short")).toEqual({
    appLinkUrl: info.appLinkUrl,
    moduleType: "1",
    protocolVersion: version,
  });
  const payload = records[1]?.payload;
  expect(payload?.at(-length - 2)).toBe(BasicInfoField.digitalSignature);
  expect(payload?.at(-length - 1)).toBe(length);
  expect(ndef.print({ records }, noBytes).length).toBeLessThanOrEqual(checkBasicInfoSize(signed));
});

test("a copy on another chip, or with another text, is noticed", async () => {
  const records = basicInfoRecords(info, uid);
  const copy = { ...tagWith(records), uidString: "04a1b2c3d4e5f7" };
  await expect(readBasicInfo(copy)).rejects.toMatchObject({ cause: "signature doesn't match" });
  const relinked = tagWith([uriRecord("https://other.example/"), ...records.slice(1)]);
  await expect(readBasicInfo(relinked)).rejects.toMatchObject({ cause: "signature doesn't match" });
});

test.each([
  ["no second record", tagWith([link]), "Not valid/initialized"],
  ["three records", tagWith([link, link, link]), "Not valid/initialized"],
  ["one field", tagWithFields("010130"), "data too short"],
  ["a field that is cut short", tagWithFields("010130" + "0205312e32"), "data too short"],
  ["an unknown field", tagWithFields("ff00"), "unsupported type: 255"],
  [
    "the signature before the version",
    tagWithFields("0701aa"),
    "needs protocolVersion to calculate signature",
  ],
  [
    "no signature among seven fields",
    tagWithFields("010130" + "0205312e322e30" + "0300".repeat(5)),
    "signature doesn't match",
  ],
])("%s is refused", async (_fault, tag, cause) => {
  await expect(readBasicInfo(tag)).rejects.toMatchObject({ message: "UnsupportedTag", cause });
});

test("the protocol is found in the records, and each fault of theirs is named", () => {
  const [, fields = link] = basicInfoRecords(info, uid);
  expect(extractProtocol([link, fields])).toEqual({
    applink: info.appLinkUrl,
    version: "1.2.0",
    moduleType: "1",
    ptid: "36010e5b2d4a12300102",
  });
  expect(() => extractProtocol([fields])).toThrow("the 1st record is not uri record");
  expect(() => extractProtocol([link, link])).toThrow("the 2nd record is not text record");
  expect(() => extractProtocol([uriRecord("tradeloom"), fields])).toThrow(
    "ptid does not exist on the 1st uri record",
  );
});

const texts = (count: number) => ({
  appLinkUrl: "https://".padEnd(40, "x"),
  productNumber: "n".repeat(10),
  productName: "ä".repeat((count - 20) / 2),
  serialNumber: "s".repeat(10),
});

test.each([
  ["a roomy tag", texts(40), undefined, 133],
  ["a tag that does not tell its size", texts(40), { availableStorage: 0 }, 133],
  ["the smallest tag", texts(40), { availableStorage: 137 }, 121],
  ["a payload with a long head", texts(204), undefined, 32 + 5 + 256 + 7],
])("the size on %s", (_tag, record, status, size) => {
  expect(checkBasicInfoSize(record, status)).toBe(size);
});

test.each([
  ["https://www.tavik.example", "02" + "746176696b2e6578616d706c65"],
  ["tel:110", "05" + "313130"],
  ["x", "00" + "78"],
])("the address %s", (uri, hex) => {
  expect(toHex(uriRecord(uri).payload)).toBe(hex);
});

test("texts of both encodings, and chips of both families", () => {
  expect(decodeText(fromHex("02656ec3a4"))).toBe("ä");
  expect(decodeText(fromHex("82656e00e4"))).toBe("ä");
  expect([isSt25DVK("St25DV04K"), isSt25DVK(3), isSt25DVK(ProductCode.St25DV04KC)]).toEqual([
    true,
    true,
    false,
  ]);
  expect([isSt25DVKC(8), isSt25DVKC("St25DV64K")]).toEqual([true, false]);
});
