import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { noBytes, ParsingError, PrintingError } from "../kit/codec";
import { uint8 } from "../kit/fields";
import { area4, area4OfAnyFirmware, type FeatureValues } from "./features";
import { length } from "./members";

const levels = (...customised: number[]) =>
  Array.from({ length: 32 }, (_, level) => (customised.includes(level) ? 1 : 0));

const areas: [value: FeatureValues, hex: string][] = [
  [{}, ""],
  [{ WORKLIGHT_AFTERGLOW_DURATION: { duration: 258 } }, "7a 01 0102"],
  [
    { HMI_LOCK: { isHmiLocked: 1 }, MCU_STATUS: { error: [2, 0, 0, 0], warning: [0, 102, 0, 0] } },
    "85 01 01 52 03 02000000 00660000",
  ],
  [{ HMI_LOCK: { isHmiLockByToolPermitted: 0 } }, "85 02 00"],
  [
    {
      SERVICE_REMINDER_SETTINGS: {
        serviceReminderCommand: 0,
        isServiceReminderEnabled: 1,
        serviceReminderCounterCurrentValue: 2,
        serviceReminderCounterAlertThreshold: 3,
      },
    },
    "4a 0f 00 01 00000002 00000003",
  ],
  [{ POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: 8, speedLevel: 3 } }, "5c 03 08 00000003"],
  [{ IMPACT_CONTROL_SETTINGS: { impactControlModeId: 5 } }, "7e 04 00000005"],
  [
    { IMPACT_CONTROL_SETTINGS: { specificModeOfOperation: 5, specificSpindleMotion: 2 } },
    "7e 03 05 02",
  ],
  [
    {
      INDUSTRIAL_PROCESS_CONTROL_SETTINGS: {
        specificModeOfProcessControl: 1,
        processControlCommand: 0,
        batchTighteningNumber: 2,
        usedTighteningNumber: 3,
        extraTighteningNumber: 4,
      },
    },
    "8d 1f 01 00 00000002 00000003 04",
  ],
  [
    { POWER_GUARD: { isPowerGuardActivated: 1 }, BUZZER_SOUND: { isBuzzerSoundEnabled: 0 } },
    "8e 01 01 8f 01 00",
  ],
  [
    { KICKBACK_CONTROL_SETTINGS: { kickbackControlEnableSetting: 1, sensitivitySetting: 1 } },
    "7b 03 01 01",
  ],
  [{ FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: levels(0, 31) } }, "90 01 80000001"],
];
test.each(areas)("%j", (value, hex) => {
  expect(area4.parse(fromHex(hex))).toEqual([value, noBytes]);
  expect(area4.print(value, noBytes)).toEqual(fromHex(hex));
});

test.each([
  ["members that are not known", "8e 80", { POWER_GUARD: {} }],
  ["another sensitivity", "7b 02 05", { KICKBACK_CONTROL_SETTINGS: { sensitivitySetting: 1 } }],
])("%s can be read", (_name, hex, value) => {
  expect(area4.parse(fromHex(hex))).toEqual([value, noBytes]);
});

test.each([
  ["85 01 01 00", "message: 0 not supported"],
  ["85 00", "bitmask shouldn't be all off"],
  ["52 01 0f000000", "15 is not valid MCU StatusEvent"],
  ["85 03 01", "The data ends after 0 of 1 bytes"],
])("%s cannot be read", (hex, text) => {
  expect(() => area4.parse(fromHex(hex))).toThrow(new ParsingError(text));
});

test("an event of newer firmware does not hide the settings", () => {
  expect(area4OfAnyFirmware.parse(fromHex("52 01 0f020000 85 01 01"))[0]).toEqual({
    MCU_STATUS: { error: [0, 2, 0, 0] },
    HMI_LOCK: { isHmiLocked: 1 },
  });
});

test("a setting that does not fit is refused", () => {
  const refused: FeatureValues[] = [
    { HMI_LOCK: {} },
    { WORKLIGHT_AFTERGLOW_DURATION: { duration: 65_536 } },
    { IMPACT_CONTROL_SETTINGS: { specificModeOfOperation: 300 } },
    { FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [1] } },
    { FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: Array<number>(32).fill(2) } },
  ];
  for (const value of refused) expect(() => area4.print(value, noBytes)).toThrow(PrintingError);

  const foreign = JSON.parse('{"constructor":{}}') as FeatureValues;
  expect(() => area4.print(foreign, noBytes)).toThrow("feature constructor not supported");
});

test("a length counts itself and what else it is told to", () => {
  const codec = length(2, 1)(uint8);
  expect(toHex(codec.print(7, noBytes))).toBe("000407");
  expect(codec.parse(fromHex("000407"))).toEqual([7, noBytes]);
  expect(() => codec.parse(fromHex("000507"))).toThrow("content length incorrect");
});
