import { expect, test } from "vitest";

import { transformErrorAlerts, transformWarningAlerts } from "./statusCodes";

test.each([
  ["a motor", [3, 0, 0, 0], ["ERROR_POWERTRAIN_EVENT_OVERALL", "ERROR_MOTOR_TEMPERATURE"]],
  [
    "two groups in their own order",
    [101, 51, 52, 0],
    [
      "ERROR_MCU_EVENT_OVERALL",
      "NOTIFICATION_KICKBACK_CONTROL",
      "NOTIFICATION_RESTART_PROTECTION",
      "ERROR_BATTERY_EVENT_OVERALL",
      "ERROR_BATTERY_OVERHEATING",
    ],
  ],
  ["codes that are only warnings, or none", [6, 7, 8, 56], []],
])("errors of %s", (_name, codes, keys) => {
  expect(transformErrorAlerts(codes)).toEqual(keys);
});

test.each([
  ["a blocked airflow", [56, 0, 0, 0], ["WARNING_MCU_EVENT_OVERALL", "MCU_EVENT_AIRFLOW_WARNING"]],
  ["codes that are only errors", [10, 11, 14, 51], []],
  ["a tool that tells none", undefined, []],
])("warnings of %s", (_name, codes, keys) => {
  expect(transformWarningAlerts(codes)).toEqual(keys);
});
