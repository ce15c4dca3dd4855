import type { DeviceRecord } from "../tool/record";
import { getReminderPercentage } from "../tool/reminders";

/** What the tool had counted at each service; the places for further ones hold 0. */
export const selectServiceRecord = ({ capabilities }: DeviceRecord) =>
  capabilities.SERVICE_RECORDS?.value;

export const selectServiceRecordCount = (tool: DeviceRecord): number | undefined =>
  selectServiceRecord(tool)?.filter((counter) => counter && counter > 0).length;

/** By the tool's own reminder, a little before its limit. */
export function selectShouldDoServiceMaintenance({ capabilities }: DeviceRecord): boolean {
  const {
    serviceReminderCounterCurrentValue: used = 0,
    serviceReminderCounterAlertThreshold: limit = 0,
  } = capabilities.SERVICE_REMINDER_SETTINGS?.value ?? {};
  return getReminderPercentage(used, limit) <= 11;
}

/** What a tool without a reminder is counted by. */
export const clutchCount = ({ capabilities }: DeviceRecord): number =>
  capabilities.PRECISION_CLUTCH_COUNTER?.value ?? 0;

/** By the reminder that the app keeps for a tool without one. */
export function isServiceReminderRequired(tool: DeviceRecord): boolean {
  const { cycleStartValue = 0, cycle } = tool.simulateServiceReminderSetting ?? {};
  return getReminderPercentage(clutchCount(tool) - cycleStartValue, cycle) <= 10;
}
