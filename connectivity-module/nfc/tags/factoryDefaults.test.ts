import { expect, test } from "vitest";

import { area4 } from "../fields/features";
import { mail } from "../fields/mail";
import { noBytes } from "../kit/codec";
import { dataLogDefaults, FactoryDefaults } from "./factoryDefaults";
import { eloNumbers } from "./toolMasterData";

const { wistel, zandor_plus: zandor, noctarin } = eloNumbers;
const slots = (count: number, slot: object) => Array.from({ length: count }, () => slot);

test.each([
  ["RUNTIME_MOTOR_COUNTER", 0],
  ["CUTOFF_HISTOGRAM", [0, 0, 0, 0, 0, 0]],
  ["FAILURE_MEMORY", slots(16, { type: 0, time: 0 })],
  ["FAILURE_MEMORY_V2", slots(8, { type: 0, time: 0, counter: 0 })],
  ["FAILURE_MEMORY_V3", slots(16, { type: 0, time: 0, counter: 0 })],
])("an unused tool's %s", (name, value) => {
  expect(dataLogDefaults(name)).toEqual(value);
});

test.each(["HMI_LOCK", "constructor"])("%s is no log", (name) => {
  expect(() => dataLogDefaults(name)).toThrow(`${name} is not a DataLogTypes`);
});

test("settings and protocol by family", () => {
  const { feature, protocolVersion } = FactoryDefaults;
  const reminder = (elo: string) => {
    const settings = feature(elo, "SERVICE_REMINDER_SETTINGS");
    return [settings?.isServiceReminderEnabled, settings?.serviceReminderCounterAlertThreshold];
  };
  expect(reminder(wistel)).toEqual([0, 0]);
  expect(reminder(noctarin)).toEqual([1, 1800]);
  expect(feature(noctarin, "MCU_STATUS")).toEqual({ error: [0, 0, 0, 0], warning: [0, 0, 0, 0] });
  expect(feature(noctarin, "RUNTIME_MOTOR_COUNTER")).toBeUndefined();
  expect([wistel, zandor, noctarin, "no number"].map(protocolVersion)).toEqual([
    "2.1.4",
    "2.1.4",
    "2.2.0",
    "2.2.0",
  ]);
});

test("a tool can hold and be sent every default", () => {
  const { featureDefaults, messageDefaults } = FactoryDefaults;
  expect(area4.parse(area4.print(featureDefaults, noBytes))[0]).toEqual(featureDefaults);
  expect(mail.parse(mail.print(messageDefaults, noBytes))[0]).toEqual(messageDefaults);
});
