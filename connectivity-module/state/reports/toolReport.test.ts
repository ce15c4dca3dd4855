import { describe, expect, test } from "vitest";

import { eloNumbers } from "../../catalogue/products";
import type { CapabilityValues } from "../tool/capabilities";
import {
  formatManufacturingDate,
  getManufacturingDateBySerialNumber,
} from "../tool/manufacturingDate";
import { transformNfcDataLogsInverse } from "./dataLogs";
import type { ReportedTool } from "./reportedTool";
import { toolReport } from "./toolReport";

const told = (values: CapabilityValues) =>
  Object.fromEntries(Object.entries<unknown>(values).map(([name, value]) => [name, { value }]));

/** The report as the cloud receives it: JSON drops `undefined`. */
const sent = (tool: Partial<ReportedTool>) => {
  const { ptId = "36", eloNumber = "17", toolName = "Tool", capabilities = {}, ...more } = tool;
  const report = toolReport(
    { ptId, eloNumber, toolName, capabilities, ...more },
    "hidden",
    "phone",
  );
  return JSON.parse(JSON.stringify(report)) as Record<string, Record<string, unknown>>;
};
const given = (members: object) =>
  Object.fromEntries(Object.entries(members).filter(([, value]) => value !== null));

test("a Bluetooth tool is reported with its state, counts and settings", () => {
  const { dataLogs, ...report } = sent({
    eloNumber: eloNumbers.selvane,
    baretoolNumber: "3601RH1110",
    serialNumber: "123004567",
    toolName: "DMH 11-16 Pro",
    coinLow: true,
    busProtocol: "STBUS",
    moduleVariant: 15,
    isEloAwake: true,
    isConnectedToMobileClient: true,
    powerSource: 0,
    activeSpeedLevel: 2,
    toolAlerts: [{ key: "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK", date: 1600 }],
    serviceRecords: [{ maintenanceIndex: 1, toolUsageCounter: 40 }],
    failures: [{ type: 5, timestamp: 100, eventDatetime: 1500 }],
    geolocation: { latitude: 12.9, longitude: 77.6, accuracy: 30, time: 1 },
    lastSeenDate: 1700,
    updatedDate: 1800,
    capabilities: told({
      TOOL_IDENTITY_UUID: "5f0c-1",
      TOOL_HW_VERSION: "",
      TOOL_SW_VERSION: "2.4.8",
      MOTOR_TOTAL_RUNTIME: 600,
      TOOL_CUTOFF_HISTOGRAM: [5, null, 7],
      BATTERY_CURRENT_HISTOGRAM: [1, NaN],
      TOOL_WORKLIGHT_ON: false,
      TOOL_REST_REMINDER_ON: true,
      TOOL_REST_REMINDER_ALERT_THRESHOLD: 30,
      TOOL_REST_REMINDER_REST_DURATION: 10,
      TOOL_MAINTENANCE_REMINDER_ON: true,
      POWERTRAIN_SPEED_LEVELS_COUNT: 2,
      POWERTRAIN_SPEED_LEVELS_RPM: [900, 1800],
    }),
  });
  expect(report).toEqual({
    ptId: "hidden",
    eloNumber: eloNumbers.selvane,
    baretoolNumber: "3601RH1110",
    serialNumber: "123004567",
    uuid: "5f0c-1",
    factoryName: "DMH 11-16 Pro",
    lastSeenDateTime: 1700,
    manufacturingDate: "2021-03-01T00:00:00.000Z",
    isCoinCellLow: true,
    busProtocol: "STBUS",
    moduleVariant: 15,
    mobileClientId: "phone",
    state: { isEloAwake: true, isAppConnected: true, powerSource: 0 },
    version: { software: "2.4.8", mobileApp: "3.7.0" },
    alerts: [{ type: "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME", eventTime: 1600 }],
    infoLog: {
      activeModeOperation: 0,
      activeApplicationSelection: 0,
      activeSpindleMotion: 0,
      activeSpeedLevel: 2,
      activeAbrControlLevel: 0,
      isAbrControlEnabled: false,
    },
    serviceRecords: [{ maintenanceIndex: 1, toolUsageCounter: 40 }],
    features: {
      hcu: {},
      workLight: { enabled: false },
      electronicPrecisionControlSettings: null,
      adaptiveSpeedControlSettings: null,
      kickbackControlSettings: null,
      // Only one of its three parts is known.
      serviceReminderSettings: null,
      toolOrientationSettings: null,
      restReminderSettings: { enabled: true, reminderThreshold: 30, restDuration: 10 },
      rpmSettings: [
        { speedLevel: 1, rpmValue: 900 },
        { speedLevel: 2, rpmValue: 1800 },
      ],
      vacuumSettings: null,
      dailyElvReminderSettings: null,
    },
    geolocation: { latitude: 12.9, longitude: 77.6, coordinateAccuracy: 30 },
    recordedDatetime: 1800,
  });
  expect(Object.keys(dataLogs!)).toHaveLength(42);
  expect(given(dataLogs!)).toEqual({
    totalMotorRuntime: 600,
    cutoff: { bin1: 5, bin2: 0, bin3: 7 },
    failures: [{ type: 5, timestamp: 100, eventDatetime: 1500 }],
  });
});

test("an NFC tool is reported in its own form", () => {
  const { dataLogs, ...report } = sent({
    isNfc: true,
    eloNumber: eloNumbers.wistel,
    serialNumber: "FFF004567",
    moduleVariant: 2,
    simulateServiceReminderSetting: { enabled: true, cycleStartValue: 0, cycle: 1 },
    capabilities: told({
      UUID: "00000000-0000-0000-0000-00000000ffff",
      SOFTWARE_VERSION: "1.2",
      HMI_LOCK: { isHmiLocked: 1 },
      POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: 5 },
      FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [1, 0, 1] },
      RUNTIME_MOTOR_COUNTER: 1200,
      TIGHTENING_MODE_EXT_HISTOGRAM: [3, 4],
    }),
  });
  expect(report).toEqual({
    ptId: "hidden",
    eloNumber: eloNumbers.wistel,
    serialNumber: "FFF004567",
    factoryName: "Tool",
    manufacturingDate: null,
    mobileClientId: "phone",
    moduleVariant: 258,
    version: { software: "1.2", mobileApp: "3.7.0" },
    alerts: [],
    serviceRecords: null,
    features: {
      serviceReminderSettings: { enabled: true },
      hcu: { isLocked: 1 },
      electronicPrecisionControlSettings: [{ operationMode: 5 }],
      kickbackControlSettings: [null],
      favoriteTorqueLevels: { enabled: 5 },
    },
  });
  expect(Object.keys(dataLogs!)).toHaveLength(18);
  expect(given(dataLogs!)).toEqual({
    totalMotorRuntime: 1200,
    tighteningMode: { bin1: 3, bin2: 4 },
  });
});

describe("the favourite mode", () => {
  const always = { operationMode: 4, applicationSelect: 127, spindleMotion: 127 };
  test.each<[string, CapabilityValues, object]>([
    [
      "one of the two speeds is enough",
      { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 80 },
      { electronicPrecisionControlSettings: [{ ...always, maxSpeedPercentage: 80 }] },
    ],
    [
      "but not for one direction of the hammer",
      { POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: 80 },
      { electronicPrecisionControlSettings: null },
    ],
    [
      "the kickback control with and without the hammer's own",
      {
        TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: "EARLIER",
        TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY: "LATER",
      },
      {
        kickbackControlSettings: [
          { ...always, sensitivity: 1 },
          { ...always, applicationSelect: 1, enabled: null, sensitivity: 0 },
        ],
      },
    ],
  ])("%s", (_case, values, features) => {
    expect(sent({ capabilities: told(values) })["features"]).toMatchObject(features);
  });
});

test("what the cloud has counted comes back in the order of the bins", () => {
  const dataLogs = {
    totalMotorRuntime: 1200,
    cutoff: { bin2: 4, bin1: 3, bin10: 9 },
    motorPower: null,
    unknown: 1,
  };
  expect(transformNfcDataLogsInverse(dataLogs)).toEqual({
    RUNTIME_MOTOR_COUNTER: { value: 1200 },
    CUTOFF_HISTOGRAM: { value: [3, 4, 9] },
    MOTOR_POWER_HISTOGRAM: { value: [] },
  });
});

test.each([
  ["123004567", "Mar 2021"],
  ["905004567", "May 2019"],
  ["941004567", "Jan 2039"],
  ["51A004567", "Jan 2015"],
  ["113004567", undefined],
  ["12A004567", undefined],
  ["FFF004567", undefined],
  ["12300456", undefined],
  [undefined, undefined],
])("the serial number %s tells when the tool was made: %s", (serialNumber, month) => {
  expect(formatManufacturingDate(getManufacturingDateBySerialNumber(serialNumber))).toBe(month);
});
