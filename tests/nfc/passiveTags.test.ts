import { expect, test } from "vitest";

import { fromHex, toHex } from "#/connectivity-module/link/hex";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { ProductCode } from "#/connectivity-module/nfc/drivers/productCode";
import type { NdefRecord } from "#/connectivity-module/nfc/kit/ndef";
import { uriRecord } from "#/connectivity-module/nfc/kit/ndefRecords";
import { NxpNTag } from "#/connectivity-module/nfc/passive/nxpNTag";
import { PTNfcManager } from "#/connectivity-module/nfc/session/ptNfcManager";
import { basicInfoRecords } from "#/connectivity-module/nfc/tags/basicInfoRecords";
import { VirtualReader } from "#/stand-in/tools/virtualReader";

import { NtagChip, readPages } from "./ntagChip";

/** A passive tag, and a phone that supports both kinds of tags. */
function phone() {
  // Most of these tests provoke failures, which would flood the log.
  setLogLevel(LogLevel.Off);
  const reader = new VirtualReader();
  const chip = new NtagChip();
  const manager = PTNfcManager({ reader: () => reader });
  reader.hold(chip);
  const tap = async () => {
    await manager.endSession();
    return manager.startSession();
  };
  return { reader, chip, tap };
}

/** The chip's driver, on a phone that has found the tag. */
async function driver() {
  const { reader, chip } = phone();
  await reader.requestTechnology(["NfcA"]);
  return { chip, nTag: new NxpNTag({ id: chip.uid, techTypes: [] }, reader) };
}

async function memoryWith(records: readonly NdefRecord[]): Promise<Uint8Array> {
  const { chip, nTag } = await driver();
  await nTag.writeNdef(records);
  return chip.memory;
}

const tool = {
  brand: "Tavik",
  productNumber: "3601NF0110",
  productName: "QTC 18V-30 P Pro",
  serialNumber: "325000101",
};

test("a blank tag is written, found again, read and closed for good", async () => {
  const { chip, tap } = phone();
  const blank = await tap();
  expect(blank.basicInfo).toEqual({});
  expect(await blank.read("BASIC_INFO_STATUS")).toEqual({
    BASIC_INFO_STATUS: { locked: false, availableStorage: 137 },
  });
  await blank.write("BASIC_INFO", tool);

  const session = await tap();
  expect(session.basicInfo.protocolVersion).toBe("1.1.0");
  expect(await session.read()).toEqual({
    BASIC_INFO: {
      ...tool,
      appLinkUrl: expect.stringMatching(/^https:.*\/[\da-f]{20}$/) as string,
      moduleType: "0",
      protocolVersion: "1.1.0",
    },
    MODULE_TYPE_NAME: "None",
    BASIC_INFO_STATUS: { locked: false, availableStorage: 137 },
  });

  await session.execute("LOCK_BASIC_INFO");
  expect(await session.read("BASIC_INFO_STATUS")).toMatchObject({
    BASIC_INFO_STATUS: { locked: true },
  });
  expect([2, 3, 40].map((page) => toHex(chip.page(page)))).toEqual([
    "0000ffff",
    "e110120f",
    "ff0f3f00",
  ]);
  await expect(session.write("BASIC_INFO", tool)).rejects.toThrow("UnsupportedFeature");
});

test("what a passive tag does not offer is refused, and a text of another tag is not believed", async () => {
  const { chip, tap } = phone();
  const session = await tap();
  const refused = { message: "UnsupportedFeature", cause: "not supported" };
  await expect(session.read("LOCK_BASIC_INFO")).rejects.toMatchObject(refused);
  await expect(session.write("HMI_LOCK", { isHmiLocked: 1 })).rejects.toMatchObject(refused);
  await expect(session.execute("BASIC_INFO")).rejects.toMatchObject(refused);

  const info = { ...tool, appLinkUrl: "https://tool.example", protocolVersion: "1.1.0" };
  chip.memory.set(await memoryWith(basicInfoRecords(info, "04ffffffffffff")));
  expect(await session.read("BASIC_INFO")).toEqual({
    BASIC_INFO: undefined,
    MODULE_TYPE_NAME: "None",
  });

  Object.assign(chip, { lostAt: readPages });
  await expect(session.read("BASIC_INFO")).rejects.toThrow("TransceiveError");
});

test.each([
  ["another chip", { version: "0004040201001503" }, "UnsupportedTag"],
  ["a tag that is taken away while it is read", { lostAt: readPages }, "TransceiveError"],
])("%s is no blank tag", async (_name, fault, kind) => {
  const { chip, tap } = phone();
  Object.assign(chip, fault);
  await expect(tap()).rejects.toThrow(kind);
});

test.each([
  ["without a version", "0300" + "0400", "unknown passive protocol version"],
  ["of tomorrow", "010130" + "0205392e302e30", "unsupported passive protocol version 9.0.0"],
])("a tag %s is refused", async (_name, fields, cause) => {
  const { chip, tap } = phone();
  const text = { tnf: 1, type: "T", payload: fromHex(fields) };
  chip.memory.set(await memoryWith([uriRecord("https://tool.example"), text]));
  await expect(tap()).rejects.toMatchObject({ cause });
});

test.each([
  ["0004040201000f03", ProductCode.NxpNTag213],
  ["0004040201001103", ProductCode.NxpNTag215],
  ["0004040201001303", ProductCode.NxpNTag216],
  ["0002040201000f03", "not a nxp tag"],
  ["0004030201000f03", "only support nxp ntag"],
  ["0004040101000f03", "wrong nxp ntag product subtype"],
  ["0004040201001503", "unsupported nxp tag"],
])("a chip that answers %s: %s", async (version, result) => {
  const { chip, nTag } = await driver();
  chip.version = version;
  const answer = await nTag.getProductCode().catch(({ cause }: Error) => cause);
  expect(answer).toBe(result);
});

test.each([
  ["no bytes", 4, 0, 0, []],
  ["a whole page", 4, 0, 4, ["w4"]],
  ["the middle of a page", 4, 1, 2, ["r4", "r4", "w4"]],
  ["the end of one and the start of the next", 4, 2, 5, ["r4", "r5", "w4", "w5"]],
  ["up to the end of a page", 4, 2, 6, ["r4", "w4", "w5"]],
])("writing %s", async (_name, page, byte, count, touched) => {
  const { chip, nTag } = await driver();
  const before = chip.memory.slice();
  await nTag.write({ page, byte }, new Uint8Array(count).fill(0xaa));
  expect(chip.touched).toEqual(touched);
  expect(chip.memory).toEqual(before.fill(0xaa, page * 4 + byte, page * 4 + byte + count));
});

test("parts are read and locked, and what is no page or no such tag is refused", async () => {
  const { chip, nTag } = await driver();
  expect(toHex(await nTag.read({ page: 4, byte: 2 }, { page: 5, byte: 1 }))).toBe("a00c3403");
  expect(toHex(await nTag.read({ page: 4, byte: 2 }))).toBe("a00c");
  chip.touched = [];
  await nTag.lock({ area: "static" });
  expect(chip.touched).toEqual(["r2", "w2"]);
  await nTag.lock();
  expect(chip.touched).toEqual(["r2", "w2", "r40", "w40", "r2", "w2"]);

  await expect(nTag.writePage(4, new Uint8Array(3))).rejects.toMatchObject({
    message: "InvalidParameter",
    cause: "data should be 4 bytes long",
  });
  for (const id of ["04a1b2c3", "02a1b2c3d4e5f6"])
    expect(() => new NxpNTag({ id, techTypes: [] }, new VirtualReader())).toThrow("UnsupportedTag");
});
