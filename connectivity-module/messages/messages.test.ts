import { describe, expect, test } from "vitest";

import { fromHex, toHex } from "../link/hex";
import type { CapabilityName } from "../vocabulary/capabilities";
import { UnsupportedValueError } from "../vocabulary/errors";
import type { CapabilityValue, Status } from "../vocabulary/tools";
import {
  EventToolAlerts,
  EventToolComoFotaReady,
  EventToolInfo,
  EventToolSessionPermission,
} from "./events";
import { FeatureFactory, featureFromCapability } from "./featureFactory";
import { createCapability, type ToolMessage } from "./toolMessage";

type Values = { [Name in CapabilityName]?: CapabilityValue };

/** The message that writes all of `values` when nothing is known of the tool yet. */
function written(values: Values): ToolMessage {
  const [first, ...others] = Object.entries(values) as [CapabilityName, CapabilityValue][];
  const message = featureFromCapability(new Map(), ...first!);
  for (const [name, value] of others) message.setCapability(createCapability(name, value));
  return message;
}

/** All that a message tells after it has taken an answer. */
function told(message: ToolMessage, answer: string): Values {
  message.decode(fromHex(answer));
  const names = message.includedCapabilities;
  return Object.fromEntries(
    names.flatMap((name) => {
      const capability = message.getCapability(name);
      return capability ? [[name, capability.value]] : [];
    }),
  );
}

const impactControl = {
  fallbackTime: 16383,
  modeId: 3,
  sensitivity: 26,
  impactControlOn: true,
  maxSpindleSpeedBeforeReaction: 2300,
  maxSpindleSpeedInReaction: 0,
  duration: 150,
};

describe("settings", () => {
  test.each<[Values, string]>([
    [{ TOOL_COMO_BATTERY_SAVER_ON: true }, "0801 1001"],
    [
      { TOOL_CONTROL_PANEL_BRIGHTNESS: 70, TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS: "AUTO" },
      "0801 1046",
    ],
    [{ TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 300 }, "08ac02"],
    [
      { TOOL_WORKLIGHT_ON: false, TOOL_WORKLIGHT_BRIGHTNESS: 60, TOOL_SECOND_WORKLIGHT_ON: true },
      "0800 103c 1801",
    ],
    [{ TOOL_WORKLIGHT_AFTERGLOW_DURATION: 0 }, "0800"],
    [{ TOOL_LASER_ON: true, TOOL_LASER_AFTERGLOW_DURATION: 20 }, "0801 1014"],
    [
      { TOOL_VACUUM_AFTER_RUNTIME_DURATION: 200, TOOL_VACUUM_PRE_RUNTIME_DURATION: 30 },
      "081e 10c801",
    ],
    [{ TOOL_CRASH_DETECTION_ON: false }, "0800"],
    [{ TOOL_CUSTOM_TARGET_PITCH_ANGLE: 45 }, "082d"],
    [{ TOOL_ELV_REMINDER_ON: true }, "1001"],
    [
      { TOOL_MAINTENANCE_REMINDER_ON: true, TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: 1500 },
      "1001 20dc0b",
    ],
    [
      {
        TOOL_REST_REMINDER_ALERT_THRESHOLD: 60,
        TOOL_REST_REMINDER_ON: false,
        TOOL_REST_REMINDER_REST_DURATION: 10,
      },
      "1000 183c 200a",
    ],
    [{ POWERTRAIN_SPEED_LEVELS_COUNT: 3 }, "0803"],
    [{ POWERTRAIN_SPEED_LEVELS_RPM: [2600, 7400, 11000] }, "0a06 8402e405cc08"],
    [{ MOTOR_SOFTSTART_ON: true }, "0801"],
    // From here on the first three fields say which of the tool's records is meant.
    [
      { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 72, POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: 150 },
      "080410041804 2048 289601",
    ],
    [
      {
        POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_MAX_SPEED: 100,
        POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME: 63,
      },
      "080410021803 2064 283f",
    ],
    [
      {
        POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_MAX_SPEED: 85,
        POWERTRAIN_FAVORITE_MODE_HAMMER_LEFT_RAMPUP_TIME: 10,
      },
      "080410011801 2055 280a",
    ],
    [
      {
        POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_MAX_SPEED: 85,
        POWERTRAIN_FAVORITE_MODE_HAMMER_RIGHT_RAMPUP_TIME: 10,
      },
      "080410011802 2055 280a",
    ],
    [{ POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_ON: true }, "080410021803 2001"],
    [
      {
        TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: true,
        TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY: "REGULAR",
      },
      "080410011804 2001 2800",
    ],
    [{ TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY: "EARLIER" }, "080410041804 2801"],
    [
      { POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL: impactControl },
      "080610041801 20ff7f 2803 301a 3801 40e601 4800 509601",
    ],
    [
      { POWERTRAIN_CUSTOM_A_MODE_RIGHT_IMPACT_CONTROL: impactControl },
      "080610041802 20ff7f 2803 301a 3801 40e601 4800 509601",
    ],
    [
      { POWERTRAIN_CUSTOM_B_MODE_LEFT_IMPACT_CONTROL: impactControl },
      "080710041801 20ff7f 2803 301a 3801 40e601 4800 509601",
    ],
    [
      { POWERTRAIN_CUSTOM_B_MODE_RIGHT_IMPACT_CONTROL: impactControl },
      "080710041802 20ff7f 2803 301a 3801 40e601 4800 509601",
    ],
  ])("%j goes out and comes back", (values, record) => {
    const message = written(values);
    expect(toHex(message.encode())).toBe(record.replaceAll(" ", ""));
    expect(told(message, record)).toEqual(values);
  });

  test.each<[string, Values, string]>([
    [
      "a switch apart from its level",
      { TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON: false },
      "0804100118042000",
    ],
    ["one duration of two", { TOOL_VACUUM_PRE_RUNTIME_DURATION: 0 }, "0800"],
    [
      "an impact control without most members",
      { POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL: { duration: 50 } },
      "0806100418015032",
    ],
    ["a mode", { POWERTRAIN_MODE_OF_OPERATION_FAVORITE: false }, "0804"],
    ["a speed level", { POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: 3 }, "08011003"],
    [
      "the last of two modes",
      { POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: 3, POWERTRAIN_MODE_OF_OPERATION_AUTO: true },
      "0803",
    ],
    [
      "no counter, which only the tool sets",
      { TOOL_MAINTENANCE_REMINDER_ON: false, TOOL_MAINTENANCE_REMINDER_COUNTER: 7 },
      "1000",
    ],
  ])("a write names only what is to change: %s", (_case, values, record) => {
    expect(toHex(written(values).encode())).toBe(record);
  });

  test.each<[CapabilityName, string, Values]>([
    [
      "TOOL_ELV_REMINDER_COUNTER",
      "10011864 20e807",
      {
        TOOL_ELV_REMINDER_ON: true,
        TOOL_ELV_REMINDER_COUNTER: 100,
        TOOL_ELV_REMINDER_ALERT_THRESHOLD: 1000,
      },
    ],
    [
      "TOOL_SW_VERSION",
      "0a05322e342e38 1205312e302e30 1a05302e302e31",
      { TOOL_SW_VERSION: "2.4.8", TOOL_HW_VERSION: "1.0.0", TOOL_BOOTLOADER_VERSION: "0.0.1" },
    ],
    [
      "TOOL_IDENTITY_UUID",
      "0a10 00112233445566778899aabbccddeeff",
      { TOOL_IDENTITY_UUID: "00112233-4455-6677-8899-aabbccddeeff" },
    ],
    ["TOOL_IDENTITY_UUID", "0a03001122", { TOOL_IDENTITY_UUID: "" }],
    [
      "POWERTRAIN_MODE_OF_OPERATION_AUTO",
      "080b1002",
      { POWERTRAIN_MODE_OF_OPERATION: "HIGH_ALTITUDE", POWERTRAIN_SPEED_LEVELS_ACTIVE: 2 },
    ],
    // A mode that cannot be chosen, and one that this version does not know.
    ["POWERTRAIN_MODE_OF_OPERATION_AUTO", "08061002", { POWERTRAIN_SPEED_LEVELS_ACTIVE: 2 }],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", "08091046", { TOOL_CONTROL_PANEL_BRIGHTNESS: 70 }],
    ["POWERTRAIN_SPEED_LEVELS_RPM", "", { POWERTRAIN_SPEED_LEVELS_RPM: [] }],
  ])("%s is read from %s", (name, answer, values) => {
    expect(told(FeatureFactory.create(name)!, answer)).toEqual(values);
  });

  test.each<[CapabilityName, unknown]>([
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", "70"],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", null],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", -1],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", 69.5],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", Number.NaN],
    ["TOOL_CONTROL_PANEL_BRIGHTNESS", 2 ** 32],
    ["TOOL_CONTROL_PANEL_MODE_OF_BRIGHTNESS", "DIM"],
    ["TOOL_WORKLIGHT_ON", 1],
    ["TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY", "LATER"],
    ["POWERTRAIN_SPEED_LEVELS_RPM", 2600],
    ["POWERTRAIN_SPEED_LEVELS_RPM", [2600, 7405]],
    ["POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL", { maxSpindleSpeedInReaction: 1005 }],
    ["POWERTRAIN_CUSTOM_A_MODE_LEFT_IMPACT_CONTROL", 3],
    ["POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION", true],
    ["TOOL_ACCESS_TOKEN_ADD", 2 ** 53],
    ["TOOL_COMO_FOTA_INSTALL", "2.5.0"],
  ])("%s cannot become %j", (name, value) => {
    const write = () => featureFromCapability(new Map(), name, value as CapabilityValue);
    expect(write).toThrow(UnsupportedValueError);
  });

  test("what the tool needs along with a value comes from its last answer", () => {
    const known = (name: CapabilityName, answer: string) =>
      new Map([[name, FeatureFactory.create(name)!.decode(fromHex(answer))]]);
    const write = (name: CapabilityName, value: CapabilityValue, answer: string) =>
      toHex(featureFromCapability(known(name, answer), name, value).encode());

    expect(write("TOOL_CONTROL_PANEL_BRIGHTNESS", 40, "08011046")).toBe("08011028");
    expect(write("TOOL_WORKLIGHT_BRIGHTNESS", 60, "080010461800")).toBe("0800103c1800");
    expect(write("POWERTRAIN_FAVORITE_MODE_CHISEL_ASC_RAMPUP_TIME", 19, "20502805")).toBe(
      "08041002180320502813",
    );
  });

  test("what only the tool can say has no value before its answer", () => {
    const included = (name: CapabilityName) => {
      const message = FeatureFactory.create(name)!;
      return message.includedCapabilities.map((each) => message.getCapabilityValue(each));
    };
    expect(included("TOOL_IDENTITY_UUID")).toEqual([undefined]);
    expect(included("TOOL_ACCESS_TOKEN_ADD")).toEqual(Array(4).fill(undefined));
    expect(included("TOOL_WORKLIGHT_ON")).toEqual([true, undefined, true]);
    expect(included("TOOL_REST_REMINDER_RESET")).toEqual([true]);
  });

  test("a kickback level that is not known is an error, not a guess", () => {
    const name = "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY";
    const message = FeatureFactory.create(name)!.decode(fromHex("2001"));
    expect(message.getCapabilityValue("TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON")).toBe(true);
    expect(() => message.getCapabilityValue(name)).toThrow(UnsupportedValueError);
  });

  test("there is no message for what is only told, nor for names of the language", () => {
    expect(FeatureFactory.create("BATTERY_LEVEL")).toBeNull();
    expect(FeatureFactory.create("constructor" as CapabilityName)).toBeNull();
    expect(() => featureFromCapability(new Map(), "BATTERY_LEVEL")).toThrow(
      "Unexpected FeatureFactory for creation for BATTERY_LEVEL",
    );
  });
});

describe("commands", () => {
  test.each<[Values, string, string, Values]>([
    [
      { TOOL_ACCESS_TOKEN_ADD: 2 ** 53 - 1 },
      "080110ffffffffffffff0f18002002",
      "080110ffffffffffffff0f18012001",
      { TOOL_SESSION_RESTRICTION_LEVEL: "MEDIUM", TOOL_ACCESS_TOKEN_VALIDATION_STATUS: true },
    ],
    [
      { TOOL_ACCESS_TOKEN_VALIDATE: 5 },
      "0800100518002002",
      "0800100518022009",
      { TOOL_ACCESS_TOKEN_VALIDATION_STATUS: false },
    ],
    [
      { TOOL_ELV_REMINDER_RESET: true },
      "0801",
      "100118002064",
      {
        TOOL_ELV_REMINDER_RESET: true,
        TOOL_ELV_REMINDER_COUNTER: 0,
        TOOL_ELV_REMINDER_ALERT_THRESHOLD: 100,
      },
    ],
    [
      { TOOL_MAINTENANCE_REMINDER_RESET: true },
      "0801",
      "100118002064",
      {
        TOOL_MAINTENANCE_REMINDER_RESET: true,
        TOOL_MAINTENANCE_REMINDER_COUNTER: 0,
        TOOL_MAINTENANCE_REMINDER_ALERT_THRESHOLD: 100,
      },
    ],
    [{ TOOL_REST_REMINDER_RESET: true }, "0801", "1001", { TOOL_REST_REMINDER_RESET: true }],
    [
      { TOOL_RESTORE_FACTORY_SETTING: false },
      "0801",
      "0801",
      { TOOL_RESTORE_FACTORY_SETTING: true },
    ],
  ])("%j", (values, request, answer, outcome) => {
    const message = written(values);
    expect(toHex(message.encode())).toBe(request);
    expect(told(message, answer)).toEqual(outcome);
  });

  test.each([[Uint8Array.of(1, 2, 3)], [[1, 2, 3]]])(
    "firmware is installed by a notification that is never read back: %o",
    (version) => {
      const message = written({ TOOL_COMO_FOTA_INSTALL: version });
      expect(toHex(message.encode())).toBe("080110011a03010203");
      expect(message.getCapability("TOOL_COMO_FOTA_INSTALL")).toBeUndefined();
    },
  );
});

describe("what the tool tells by itself", () => {
  const fine: Status = { status: "NORMAL", warnings: [], errors: [], fatals: [] };

  test.each<[string, string, Values]>([
    ["nothing", "", { TOOL_STATUS: fine, POWERTRAIN_STATUS: fine, BATTERY_STATUS: fine }],
    [
      "alerts of the tool, in their order and with repeats",
      "0a03060306",
      {
        TOOL_STATUS: { ...fine, status: "ERROR", errors: ["KICKBACK", "KICKBACK"] },
        POWERTRAIN_STATUS: fine,
        BATTERY_STATUS: fine,
      },
    ],
    [
      "the first overall level, also before a worse one",
      "1203040907 1a0302 0309",
      {
        TOOL_STATUS: fine,
        POWERTRAIN_STATUS: { ...fine, status: "WARNING", errors: ["MOTOR_OVERHEATING"] },
        BATTERY_STATUS: {
          ...fine,
          status: "FATAL",
          errors: ["LOW_LEVEL"],
          fatals: ["OVERHEATING"],
        },
      },
    ],
    [
      "an alert without an overall level, and codes of newer firmware",
      "0a0163 1a04 11161700",
      {
        TOOL_STATUS: fine,
        POWERTRAIN_STATUS: { ...fine, warnings: ["MOTOR_TOTAL_RUNTIME_PRE_EVENT"] },
        BATTERY_STATUS: fine,
      },
    ],
  ])("status: %s", (_case, answer, values) => {
    expect(told(new EventToolAlerts(), answer)).toEqual(values);
  });

  test("how it is working; zero and false are values, an unknown mode is none", () => {
    expect(told(new EventToolInfo(), "0800100c180120022803300038004001")).toEqual({
      BATTERY_LEVEL: 0,
      POWERTRAIN_MODE_OF_OPERATION: "ALL",
      MOTOR_APPLICATION_SELECTION: "HAMMER_DRILL",
      MOTOR_SPINDLE_MOTION: "ROTATE_RIGHT",
      POWERTRAIN_SPEED_LEVELS_ACTIVE: 3,
      MOTOR_ABR_CONTROL_LEVEL: 0,
      MOTOR_ABR_CONTROL_ON: false,
      TOOL_PARAMETER_ALLOWANCE_STATE: "ONE",
    });
    expect(told(new EventToolInfo(), "08631063")).toEqual({ BATTERY_LEVEL: 99 });
  });

  test("what the phone may change, and whether new firmware can come", () => {
    expect(told(new EventToolSessionPermission(), "0802")).toEqual({
      TOOL_SESSION_RESTRICTION_LEVEL: "LOW",
    });
    expect(told(new EventToolSessionPermission(), "0807")).toEqual({});
    expect(told(new EventToolComoFotaReady(), "0801")).toEqual({ TOOL_COMO_FOTA_READY: true });
    expect(told(new EventToolComoFotaReady(), "0800")).toEqual({ TOOL_COMO_FOTA_READY: false });
  });

  test("it is never said by the phone", () => {
    expect(() => new EventToolInfo().encode()).toThrow("should not be able to convert to STS");
  });
});
