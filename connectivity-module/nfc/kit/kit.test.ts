import { describe, expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import {
  always,
  end,
  flatMap,
  iff,
  ifelse,
  many,
  map,
  noBytes,
  oneOf,
  optional,
  type ParserPrinter,
  ParsingError,
  PrintingError,
  record,
  zip,
} from "./codec";
import {
  ascii,
  bool,
  hexToBytes,
  int8,
  numberOfBytes,
  OMNI,
  prefixByte,
  uint16,
  uint32,
  uint8,
  uuid,
  uuidv4,
} from "./fields";
import { ndef, ndefTLV } from "./ndef";

const random = "0f8fad5b-d9cb-469f-a165-70867728950e";
const pairs = flatMap(uint8, {
  next: (length) => numberOfBytes(length),
  split: (bytes) => [bytes.length, numberOfBytes(bytes.length)],
});
const isText = (value: string | number): value is string => typeof value === "string";
const text = map(zip(prefixByte(0), ascii(2)), {
  apply: ([, value]) => value,
  unapply: (value): [undefined, string] => [undefined, value],
});
const textOrNumber = oneOf(text, uint8, isText);
const untilFF = { atLeast: 1, separator: prefixByte(0x2c), terminator: prefixByte(0xff) };

const bothWays: [name: string, codec: ParserPrinter<unknown>, value: unknown, hex: string][] = [
  ["uint8", uint8, 255, "ff"],
  ["int8", int8, -128, "80"],
  ["uint16", uint16, 0x0102, "0102"],
  ["uint32", uint32, 0xff000001, "ff000001"],
  ["bool", bool, 1, "01"],
  ["ascii", ascii(4), "1.2", "312e3200"],
  ["uuid", uuid, "00112233-4455-6677-8899-aabbccddeeff", "00112233445566778899aabbccddeeff"],
  ["uuidv4", uuidv4, random, random.replaceAll("-", "")],
  ["no UUID yet", uuidv4, OMNI, "f".repeat(32)],
  ["record", record({ level: uint8, rpm: uint16 }), { level: 1, rpm: 900 }, "010384"],
  ["iff on", iff(true, uint8), 7, "07"],
  ["iff off", iff(false, uint8), undefined, ""],
  ["flatMap", pairs, Uint8Array.of(8, 9), "020809"],
  ["oneOf, first", textOrNumber, "ab", "006162"],
  ["oneOf, second", textOrNumber, 5, "05"],
  ["optional", zip(optional(prefixByte(1)), uint8), [undefined, 2], "02"],
  ["many, counted", many(uint8, 2), [1, 2], "0102"],
  ["many, while readable", many(text), ["ab", "cd"], "006162006364"],
  ["many, until the end", many(uint16, { terminator: end() }), [1, 2], "00010002"],
  ["many, separated", many(uint8, untilFF), [1, 2], "012c02ff"],
  ["NDEF block", ndefTLV, Uint8Array.of(1, 2), "03020102"],
  [
    "NDEF message",
    ndef,
    {
      records: [
        { tnf: 1, type: "U", payload: Uint8Array.of(4) },
        { tnf: 1, type: "T", payload: new Uint8Array(256) },
      ],
    },
    `9101015504 4101000001005400`.replace(" ", "") + "00".repeat(255),
  ],
];

test.each(bothWays)("%s", (_name, codec, value, hex) => {
  expect(toHex(codec.print(value, noBytes))).toBe(hex);
  expect(codec.parse(fromHex(hex))).toEqual([value, noBytes]);
});

test("what follows a value is left, and put behind it again", () => {
  expect(many(text).parse(fromHex("006162 05"))).toEqual([["ab"], Uint8Array.of(5)]);
  expect(toHex(many(text).print(["ab"], Uint8Array.of(5)))).toBe("00616205");
  expect(many(always(1)).parse(Uint8Array.of(5))).toEqual([[], Uint8Array.of(5)]);
});

test("a condition is asked at each use", () => {
  let isNew = false;
  const codec = ifelse(() => isNew, uint16, uint8);
  expect(toHex(codec.print(1, noBytes))).toBe("01");
  isNew = true;
  expect(toHex(codec.print(1, noBytes))).toBe("0001");
});

test("a yes may have any bit", () => {
  expect(bool.parse(Uint8Array.of(0x80))[0]).toBe(1);
});

const refusedBytes: [name: string, codec: ParserPrinter<unknown>, hex: string][] = [
  ["data that ends inside a field", uint32, "010203"],
  ["another prefix", prefixByte(1), "02"],
  ["data behind the end", end(), "00"],
  ["too few values", many(uint8, 3), "0102"],
  ["fewer values than the least", many(uint8, untilFF), "ff"],
  ["a value cut short before the end", many(uint16, { terminator: end() }), "000100"],
  ["a UUID that is not random", uuidv4, "00112233445566778899aabbccddeeff"],
  ["an NDEF block with a long length", ndefTLV, "03ff000100"],
  ["an NDEF message without its last record", ndef, "9101015504"],
];
test.each(refusedBytes)("%s is no value", (_name, codec, hex) => {
  expect(() => codec.parse(fromHex(hex))).toThrow(ParsingError);
});

describe("a value that does not fit is refused", () => {
  const refused: [codec: ParserPrinter<unknown>, ...values: unknown[]][] = [
    [uint8, 256, 300, -1, 1.5, NaN, Infinity, undefined, "1"],
    [uint16, 65_536],
    [uint32, 2 ** 32],
    [int8, 128, -129],
    [bool, 2, true],
    [numberOfBytes(2), Uint8Array.of(1)],
    [ascii(2), "abc", "é", "\0"],
    [uuid, "", `${random}0`],
    [uuidv4, "00112233-4455-6677-8899-aabbccddeeff"],
    [many(uint8, 2), [1]],
    [many(uint8, untilFF), []],
    [record({ level: uint8 }), {}],
    [ndefTLV, new Uint8Array(255)],
    [ndef, { records: [] }],
  ];
  test.each(
    refused.flatMap(([codec, ...values]) => values.map((value) => [value, codec] as const)),
  )("%j", (value, codec) => {
    expect(() => codec.print(value, noBytes)).toThrow(PrintingError);
  });

  test("hex", () => {
    expect(hexToBytes("0aFF")).toEqual(Uint8Array.of(10, 255));
    for (const wrong of ["0", "0g", "0a "]) expect(() => hexToBytes(wrong)).toThrow(PrintingError);
  });
});
