import { expect, test } from "vitest";

import type { Capabilities } from "../tool/capabilities";
import { canBeServiced, canSwitchServiceReminder } from "./serviceReminder";

const toolWith = (values: object) => ({
  id: "a",
  ptId: "a",
  toolName: "",
  eloNumber: "",
  capabilities: Object.fromEntries(
    Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
  ) as Capabilities,
});

test("a reminder can be switched from sixty hours of work on", () => {
  const after = (tenths?: number) =>
    canSwitchServiceReminder(toolWith({ RUNTIME_MOTOR_COUNTER: tenths }));
  expect([undefined, 2_159_999, 2_160_000].map(after)).toEqual([false, false, true]);
});

test("only a tool that was never serviced has to wait until its service is due", () => {
  const halfway = {
    SERVICE_REMINDER_SETTINGS: {
      serviceReminderCounterCurrentValue: 900,
      serviceReminderCounterAlertThreshold: 1800,
    },
    SERVICE_RECORDS: [0, 0],
  };
  const record = { maintenanceIndex: 1, toolUsageCounter: 70 };
  expect(canBeServiced(toolWith(halfway))).toBe(false);
  expect(canBeServiced(toolWith({ ...halfway, SERVICE_RECORDS: [1500, 0] }))).toBe(true);
  expect(canBeServiced({ ...toolWith(halfway), serviceRecords: [record] })).toBe(true);
  expect(canBeServiced(toolWith({}))).toBe(true);
});
