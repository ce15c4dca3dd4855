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

/** For how many hours the motor has to run. A newer tool has its reminder on, and keeps it so. */
export const hoursBeforeSwitch = 60;

export const canSwitchServiceReminder = ({ capabilities }: DeviceRecord): boolean =>
  (capabilities.RUNTIME_MOTOR_COUNTER?.value ?? 0) >= hoursBeforeSwitch * 36_000;

/** The first service may not come early; further ones come when the owner wants them. */
export const canBeServiced = (tool: DeviceRecord): boolean =>
  Boolean(selectServiceRecordCount(tool) || tool.serviceRecords?.length) ||
  selectShouldDoServiceMaintenance(tool);

/** What a tool without a reminder is counted by. */
export const clutchCount = ({ capabilities }: DeviceRecord): number =>
  capabilities.PRECISION_CLUTCH_COUNTER?.value ?? 0;

/** What of its cycle such a tool has used up, by the reminder that the app keeps for it. */
export function clutchesSinceService(tool: DeviceRecord): number | undefined {
  const { capabilities, simulateServiceReminderSetting: reminder } = tool;
  const count = capabilities.PRECISION_CLUTCH_COUNTER?.value;
  return reminder && count !== undefined ? count - reminder.cycleStartValue : undefined;
}

/** By the same reminder, whether it is switched on or not. */
export const isServiceReminderRequired = (tool: DeviceRecord): boolean =>
  getReminderPercentage(clutchesSinceService(tool), tool.simulateServiceReminderSetting?.cycle) <=
  10;
