import type { ToolValues } from "#/connectivity-module/nfc";

import type { ServiceRecord } from "../cloud";
import type { DeviceRecord } from "../tool/record";
import { getReminderPercentage } from "../tool/reminders";

/** What the tool had counted at each service; the places for further ones hold 0. */
export const selectServiceRecord = ({ capabilities }: DeviceRecord) =>
  capabilities.SERVICE_RECORDS?.value;

/** Tools count their running time in tenths of a second, and tell by its whole minutes when a service was done. */
export const usageAtService = (runningTime = 0): number => Math.floor(runningTime / 600);

/**
 * Whether the tool has reset its reminder and not worked since, while `known` has no date of that service. A further
 * reset then comes from a member who was not told of the first one, because the tool was taken away too early. It would
 * count a second service.
 */
export function isServicedUnnoticed(
  {
    SERVICE_REMINDER_SETTINGS: reminder,
    SERVICE_RECORDS: services = [],
    RUNTIME_MOTOR_COUNTER: runningTime,
  }: ToolValues,
  known: readonly ServiceRecord[] = [],
): boolean {
  const done = services.filter((usage) => usage > 0);
  return (
    reminder?.serviceReminderCounterCurrentValue === 0 &&
    done.at(-1) === usageAtService(runningTime) &&
    !known.some(
      ({ maintenanceIndex, maintenanceDatetime }) =>
        maintenanceIndex === done.length && maintenanceDatetime,
    )
  );
}

export const selectServiceRecordCount = (tool: DeviceRecord): number | undefined =>
  selectServiceRecord(tool)?.filter((counter) => counter && counter > 0).length;

/** Whether the tool's own reminder asks for a service, which it does shortly before its limit. */
export function selectShouldDoServiceMaintenance({ capabilities }: DeviceRecord): boolean {
  const {
    serviceReminderCounterCurrentValue: used = 0,
    serviceReminderCounterAlertThreshold: limit = 0,
  } = capabilities.SERVICE_REMINDER_SETTINGS?.value ?? {};
  return getReminderPercentage(used, limit) <= 11;
}

/** A new tool has its reminder on. It can be switched off only after the motor has run for this many hours. */
export const hoursBeforeSwitch = 60;

export const canSwitchServiceReminder = ({ capabilities }: DeviceRecord): boolean =>
  (capabilities.RUNTIME_MOTOR_COUNTER?.value ?? 0) >= hoursBeforeSwitch * 36_000;

/** The first service may not come early; further ones come when the owner wants them. */
export const canBeServiced = (tool: DeviceRecord): boolean =>
  Boolean(selectServiceRecordCount(tool) || tool.serviceRecords?.length) ||
  selectShouldDoServiceMaintenance(tool);

/** The counter behind the app's own reminder, which it keeps for tools without a built-in one. */
export const clutchCount = ({ capabilities }: DeviceRecord): number =>
  capabilities.PRECISION_CLUTCH_COUNTER?.value ?? 0;

/**
 * How far the clutch counter has moved since the last service, or since the app's reminder was last switched on or off.
 */
export function clutchesSinceService(tool: DeviceRecord): number | undefined {
  const { capabilities, simulateServiceReminderSetting: reminder } = tool;
  const count = capabilities.PRECISION_CLUTCH_COUNTER?.value;
  return reminder && count !== undefined ? count - reminder.cycleStartValue : undefined;
}

/** Whether a service is due by the app's reminder, even if that is switched off. */
export const isServiceReminderRequired = (tool: DeviceRecord): boolean =>
  getReminderPercentage(clutchesSinceService(tool), tool.simulateServiceReminderSetting?.cycle) <=
  10;
