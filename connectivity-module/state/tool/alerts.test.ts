import { describe, expect, test } from "vitest";

import { eloNumbers } from "../../catalogue/products";
import { getToolAlertsByElo } from "../../catalogue/toolMasterData";
import { type AlertKey, alertMapOf } from "../../vocabulary/alerts";
import type { AlertName, Status } from "../../vocabulary/tools";
import { mapAlertsFromEvent } from "./reportedAlerts";
import {
  transformBatteryAlerts,
  transformPowertrainAlerts,
  transformToolAlerts,
} from "./statusAlerts";

const status = (level: Status["status"], ...names: AlertName[]): Status => ({
  status: level,
  warnings: level === "WARNING" || level === "NORMAL" ? names : [],
  errors: level === "ERROR" ? names : [],
  fatals: level === "FATAL" ? names : [],
});

describe("what a tool reports of itself", () => {
  test.each([
    ["nothing yet", transformToolAlerts(), ""],
    [
      "a kickback, and a name that means nothing",
      transformToolAlerts(status("ERROR", "KICKBACK", "AIRFLOW")),
      "ERROR_MCU_EVENT_OVERALL NOTIFICATION_KICKBACK_CONTROL",
    ],
    [
      "a broken sensor",
      transformToolAlerts(status("FATAL", "ACCELERATION_SENSOR")),
      "MCU_EVENT_OVERALL_FATAL MCU_EVENT_ACCELERATION_SENSOR_FATAL",
    ],
    [
      "a battery that is nearly empty",
      transformBatteryAlerts(status("WARNING", "LOW_LEVEL")),
      "WARNING_BATTERY_EVENT_OVERALL WARNING_BATTERY_EVENT_SOC",
    ],
    [
      "all well but nearly due",
      transformPowertrainAlerts(status("NORMAL", "MOTOR_TOTAL_RUNTIME_PRE_EVENT", "SPINDLE")),
      "NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE",
    ],
    ["a dead motor", transformPowertrainAlerts(status("FATAL", "MOTOR_OVERHEATING")), ""],
  ])("%s", (_case, keys, expected) => {
    expect(keys.join(" ")).toBe(expected);
  });
});

describe("the alerts that show", () => {
  const { halvek4, selvane, talura_RTH, wistel, noctarin } = eloNumbers;
  test.each<[string, string, AlertKey[], string]>([
    [
      "an error hides the rest",
      halvek4,
      [
        "WARNING_POWERTRAIN_EVENT_OVERALL",
        "WARNING_MOTOR_OVERHEATING",
        "ERROR_BATTERY_EVENT_OVERALL",
        "ERROR_BATTERY_EVENT_SOC",
        "ERROR_MCU_EVENT_OVERALL",
        "NOTIFICATION_KICKBACK_CONTROL",
      ],
      "halvek4.socError FIVE_MINUTES",
    ],
    [
      "a level alone lets the next tier through",
      halvek4,
      ["ERROR_BATTERY_EVENT_OVERALL", "ERROR_MCU_EVENT_OVERALL", "NOTIFICATION_KICKBACK_CONTROL"],
      "halvek4.kickbackError THIRTY_SECONDS",
    ],
    [
      "a level with a text",
      selvane,
      ["ERROR_POWERTRAIN_EVENT_OVERALL"],
      "selvane.electronicsAlertsError NO_LIMIT",
    ],
    [
      "an error without a text shows nothing",
      selvane,
      ["ERROR_POWERTRAIN_EVENT_OVERALL", "ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE"],
      "",
    ],
    [
      "maintenance of a tool that is well",
      talura_RTH,
      ["NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK", "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME"],
      "talura.runtimeWarning ONE_DAY",
    ],
    [
      "a key that the model does not know",
      halvek4,
      ["NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK", "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME"],
      "",
    ],
    [
      "the app's own reminder",
      wistel,
      ["WARNING_POWERTRAIN_EVENT_OVERALL", "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK"],
      "wistel.runtimeWarning ONE_DAY",
    ],
    [
      "a text for NFC tools",
      noctarin,
      ["ERROR_POWERTRAIN_EVENT_OVERALL", "ERROR_PCB_TEMPERATURE"],
      "noctarin.powerPCBATempError NO_LIMIT",
    ],
    ["no tool of the app", "constructor", ["ERROR_POWERTRAIN_EVENT_OVERALL"], ""],
  ])("%s", (_case, elo, keys, expected) => {
    const event = alertMapOf(keys);
    const shown = mapAlertsFromEvent(getToolAlertsByElo(elo), event).map(
      ({ title, durationType }) => `${title?.split(".").slice(-3, -1).join(".")} ${durationType}`,
    );
    expect(shown.join(", ")).toBe(expected);
  });
});
