import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { noBytes, ParsingError, PrintingError } from "../kit/codec";
import { _area1, area1 } from "./basicInfoArea";
import { area2 } from "./generalDataArea";
import { ptid } from "./ptid";

const cc = fromHex("e1401000");
const message = fromHex("d1010555046162632f");
const block = "e1401000 0309 d1010555046162632f".replaceAll(" ", "");

test.each([
  ["any size", 0, false, `${block}fe`],
  ["any size, filled", 0, true, `${block}00fe000000`],
  ["no room for the end", 16, false, block],
  ["room for one null", 16, true, `${block}00`],
  ["room for all but one", 19, true, `${block}00fe0000`],
])("the public message in %s", (_name, maxSize, fills, hex) => {
  const codec = _area1(maxSize, fills);
  expect(toHex(codec.print({ cc, ndef: message }, noBytes))).toBe(hex);
  expect(codec.parse(fromHex(hex))).toEqual([{ cc, ndef: message }, noBytes]);
});

test("the public message is read with its records", () => {
  const value = { CC: "e1401000", records: [{ tnf: 1, type: "U", payload: message.subarray(4) }] };
  expect(area1().parse(fromHex(`${block}fe`))).toEqual([value, noBytes]);
  expect(toHex(area1().print(value, noBytes))).toBe(`${block}fe`);
});

test("a message that its area cannot hold is refused", () => {
  expect(() => _area1(14).print({ cc, ndef: message }, noBytes)).toThrow(
    new PrintingError("max size too small for ndef area"),
  );
  expect(() => _area1(14).print({ cc, ndef: new Uint8Array(255) }, noBytes)).toThrow(
    new PrintingError("ndef too large, exceeds 254 bytes"),
  );
});

const bareTool = {
  ptid: "0601000000011234000A",
  baretool: "0601000001",
  serial: "123262154",
  monthCode: "123",
  isElo: false,
};

test.each([
  ["a bare-tool number", "0601 00000001 123 4000a", bareTool],
  [
    "an ELO number",
    "1601 00000024 123 00001",
    {
      ptid: "16010000002412300001",
      baretool: "1601000010",
      serial: "123000001",
      monthCode: "123",
      isElo: true,
    },
  ],
  [
    "nothing",
    "00".repeat(10),
    {
      ptid: "0".repeat(20),
      baretool: "0000000000",
      serial: "000000000",
      monthCode: "000",
      isElo: false,
    },
  ],
])("an identity with %s", (_name, hex, value) => {
  const bytes = fromHex(hex);
  expect(ptid.parse(bytes)).toEqual([value, noBytes]);
  expect(ptid.print(value, noBytes)).toEqual(bytes);
  expect(ptid.print({ ptid: value.ptid }, noBytes)).toEqual(bytes);
});

test("what is no identity is refused in both directions", () => {
  expect(() => ptid.parse(fromHex("ff".repeat(10)))).toThrow(ParsingError);
  for (const value of [
    {},
    { baretool: "0601000001" },
    { ptid: "0601" },
    { baretool: "x", serial: "123000001" },
  ])
    expect(() => ptid.print(value, noBytes)).toThrow(PrintingError);
});

test("general data", () => {
  const uuid = "00112233-4455-6677-8899-aabbccddeeff";
  const value = { PTID: bareTool, HARDWARE_VERSION: "1.2", UUID: uuid };
  const bytes = fromHex(
    `04 0601000000011234000a 02 312e32${"00".repeat(17)} 05 ${uuid.replaceAll("-", "")}`,
  );
  expect(area2.parse(bytes)).toEqual([value, noBytes]);
  expect(area2.print(value, noBytes)).toEqual(bytes);
  expect(area2.parse(noBytes)).toEqual([{}, noBytes]);
  expect(() => area2.parse(fromHex("07 00"))).toThrow(
    new ParsingError("generalData: 7 not supported"),
  );
});
