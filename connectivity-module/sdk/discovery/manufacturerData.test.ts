import { describe, expect, test } from "vitest";

import { fromHex } from "../../link/hex";
import {
  InvalidBatteryChargingState,
  PTBleSdkError,
  UnknownBleModuleVariant,
} from "../../vocabulary/errors";
import { CoinCellStatus, PowerSource } from "../../vocabulary/tools";
import {
  decodeCoMo2ManufacturerData,
  decodeKarvashManufacturerData,
  decodePTManufacturerData,
  pellorManufacturerDataDecoder,
} from "./manufacturerData";

const toText = (text: string) => text.replace(/./g, (letter) => letter.charCodeAt(0).toString(16));
const block = `01 ${toText("JIHGFEDCBA")} 37`;

describe("first-generation tools", () => {
  test.each([
    [
      "with company number",
      `a602 01 000000000000 0f ${block}`,
      {
        eloPartNumber: "ABCDEFGHIJ",
        batteryLevel: 55,
        toolLockInfo: true,
        isAppConnected: false,
        bleModuleName: "CNM 42",
      },
    ],
    [
      "without company number",
      `000000000000 00 ${block}`,
      {
        eloPartNumber: "ABCDEFGHIJ",
        isEloAwake: false,
        isAppConnected: true,
        bleModuleName: "CNM 30-4",
      },
    ],
    ["of the tool alone", `00${block.slice(2)}`, { bareToolNumber: "ABCDEFGHIJ" }],
    [
      "cut short",
      `a602 01 00000000000000 00 41`,
      { toolId: "A", batteryLevel: undefined, isAppConnected: true },
    ],
  ])("a record %s", (_name, hex, fields) => {
    expect(decodePTManufacturerData(fromHex(hex), "id")).toMatchObject(fields);
  });
});

describe("second-generation tools", () => {
  // Number 0611ABC123, made in March 2021 as the 4567th.
  const identity = "0611 24d50083 12 3011d7".replaceAll(" ", "");

  test("tell identity, power and state", () => {
    const tool = decodeCoMo2ManufacturerData(fromHex(`a602 0f e4 1f ${identity}`), "id");
    expect(tool).toMatchObject({
      toolId: tool?.ptId.bareToolNumber,
      batteryLevel: 100,
      coinCellStatus: CoinCellStatus.Low,
      powerSource: PowerSource.BatteryPowered,
      deviceState: {
        isEloAwake: true,
        isWakeUpAllowed: true,
        isLocked: true,
        isAppConnected: true,
      },
      bleModuleName: "CNM 300-42",
      ptId: {
        text: identity.toUpperCase(),
        serialNumber: "123004567",
        manufacturingDate: new Date("2021-03-01"),
      },
    });
  });

  test("a tool without any number is still a record", () => {
    expect(
      decodeCoMo2ManufacturerData(fromHex(`a602 02 00 00 ${"00".repeat(10)}`), "id"),
    ).toMatchObject({
      toolId: undefined,
      deviceState: { isEloAwake: false },
    });
  });

  test.each([
    ["more than a full battery", `a602 02 65 00 ${identity}`, InvalidBatteryChargingState],
    ["too short an identity", "a602 02 32 00 0611", PTBleSdkError],
    ["letters where digits belong", `a602 02 32 00 f${identity.slice(1)}`, PTBleSdkError],
  ])("%s is refused", (_name, hex, failure) => {
    expect(() => decodeCoMo2ManufacturerData(fromHex(hex), "id")).toThrow(failure);
  });
});

test("floodlights tell their address, and their number where they know it", () => {
  const number = toText("0601ABCDEF");
  expect(
    pellorManufacturerDataDecoder("0601AAAAAA")(fromHex("112233445566 03"), "id"),
  ).toMatchObject({
    bareToolNumber: "0601AAAAAA",
    macAddress: "66:55:44:33:22:11",
    toolLockInfo: true,
  });
  expect(
    decodeKarvashManufacturerData(fromHex(`a602 40 112233445566 08 00 ${number} 32`), "id"),
  ).toMatchObject({
    bareToolNumber: "0601ABCDEF",
    macAddress: "66:55:44:33:22:11",
    batteryLevel: 50,
    isAppConnected: false,
  });
  expect(decodeKarvashManufacturerData(fromHex(`00 ${number} 32`), "device")).toMatchObject({
    macAddress: "device",
  });
});

test.each([
  ["first generation", decodePTManufacturerData],
  ["second generation", decodeCoMo2ManufacturerData],
  ["floodlights", decodeKarvashManufacturerData],
])("%s: an unknown module is an error, a module in another mode is nobody's", (_name, decode) => {
  expect(() => decode(fromHex("a602 20"), "id")).toThrow(new UnknownBleModuleVariant(32));
  expect(() => decode(fromHex("a602"), "id")).toThrow(UnknownBleModuleVariant);
  expect(decode(fromHex(`a602 12 ${"00".repeat(19)}`), "id")).toBeUndefined();
});
