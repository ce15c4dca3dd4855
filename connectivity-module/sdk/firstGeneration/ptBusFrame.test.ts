import { describe, expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { UnsupportedValueError } from "../../vocabulary/errors";
import { CapabilityMap, type CapabilityValue } from "../../vocabulary/tools";
import {
  CommandNotWriteableError,
  MissingDependentCapabilityValue,
  UnexpectedDataLengthError,
} from "./errors";
import { decode, encodeRead, encodeWrite } from "./ptBusFrame";
import { InvalidSerialNumber } from "./serialNumber";

type Known = { [Name in CapabilityName]?: CapabilityValue | undefined };

const holding = (known: Known) =>
  new CapabilityMap(
    (Object.entries(known) as Array<[CapabilityName, CapabilityValue | undefined]>).map(
      ([name, value]) => [name, { name, value, readable: true, writeable: true }],
    ),
  );

test("a read names the data object", () => {
  expect(toHex(encodeRead("TOOL_STATUS"))).toBe("12220028");
  expect(toHex(encodeRead("TOOL_WORKLIGHT_DRILL_DRIVER_AFTERGLOW_DURATION"))).toBe("13220012");
});

describe("a write", () => {
  test.each<[string, CapabilityName, CapabilityValue, Known, string]>([
    [
      "with what shares the byte",
      "TOOL_WORKLIGHT_BRIGHTNESS",
      50,
      { TOOL_WORKLIGHT_ON: true },
      "1263008fb2",
    ],
    ["where the tool has nothing else in it", "TOOL_WORKLIGHT_BRIGHTNESS", 50, {}, "1263008f32"],
    [
      "above other bits",
      "MOTOR_SOFTSTART_RAMPUP_TIME",
      5,
      { MOTOR_SOFTSTART_ON: true },
      "1263008b0b",
    ],
    ["of a text", "TOOL_KICKBACK_SENSITIVITY", "REGULAR", {}, "1263008902"],
  ])("%s", (_name, capability, value, known, hex) => {
    expect(toHex(encodeWrite(capability, value, holding(known)))).toBe(hex);
  });

  test.each<[string, CapabilityName, CapabilityValue, Known, new (...args: never[]) => Error]>([
    ["too bright", "TOOL_WORKLIGHT_BRIGHTNESS", 130, {}, UnsupportedValueError],
    ["too long", "TOOL_WORKLIGHT_DRILL_DRIVER_AFTERGLOW_DURATION", 300, {}, UnsupportedValueError],
    ["an unknown text", "TOOL_KICKBACK_SENSITIVITY", "NEVER", {}, UnsupportedValueError],
    [
      "next to a value never read",
      "TOOL_WORKLIGHT_BRIGHTNESS",
      50,
      { TOOL_WORKLIGHT_ON: undefined },
      MissingDependentCapabilityValue,
    ],
    ["of what only the tool changes", "BATTERY_LEVEL", 5, {}, CommandNotWriteableError],
  ])("%s is refused", (_name, capability, value, known, failure) => {
    expect(() => encodeWrite(capability, value, holding(known))).toThrow(failure);
  });
});

describe("an answer", () => {
  const status = (level: string, lists: object = {}) => ({
    status: level,
    warnings: [],
    errors: [],
    fatals: [],
    ...lists,
  });

  test.each<[string, string, object]>([
    ["drill light", "1303 0012 1e", { TOOL_WORKLIGHT_AFTERGLOW_DURATION: 30 }],
    ["speed", "1204 003d 1027", { MOTOR_RPM: 10_000 }],
    ["run time", "1406 001a 00003039", { MOTOR_TOTAL_RUNTIME: 1234.5 }],
    ["version", "1205 0004 010203", { TOOL_SW_VERSION: "1.2.3 " }],
    [
      "alerts, of which the error bit wins",
      "1204 0028 0801",
      {
        POWERTRAIN_STATUS: status("ERROR", { errors: ["MOTOR_OVERHEATING"] }),
        BATTERY_STATUS: status("NORMAL"),
        TOOL_STATUS: status("NORMAL"),
      },
    ],
    [
      "serial number",
      "1207 00a4 00075bcd15",
      { TOOL_SERIAL_NUMBER: "123456789", TOOL_MANUFACTURING_DATE: new Date("2021-03-01") },
    ],
    ["serial number of an October", "1207 00a4 0007270e01", { TOOL_SERIAL_NUMBER: "120000001" }],
  ])("%s", (_name, hex, values) => {
    expect(Object.fromEntries(decode(fromHex(hex)))).toEqual(values);
  });

  test.each<[string, string, new (...args: never[]) => Error]>([
    ["no bits", "1202 0028", UnexpectedDataLengthError],
    ["two bytes for one", "1204 0023 0102", UnexpectedDataLengthError],
    ["too long a serial number", "1207 00a4 003b9aca00", InvalidSerialNumber],
  ])("with %s is an error", (_name, hex, failure) => {
    expect(() => decode(fromHex(hex))).toThrow(failure);
  });
});
