import type { sts } from "#/connectivity-module/messages/wire";

import type { RecordName, WireRecord } from "./factoryRecords";

interface Reminder {
  /** All the alerts that belong to this reminder. */
  alerts: readonly string[];
  /** The alert for the current count. */
  alertAt?: (held: WireRecord, countsRivets: boolean) => string | undefined;
}

const maintenance = {
  soon: "POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE_WARNING",
  due: "POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_WARNING",
  jawsWorn: "POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE_WARNING",
};
const soonMinutes = 120;
const dailyLimit = "POWERTRAIN_EVENT_DAILY_ELV_REMINDER_ERROR";

const reminders: Partial<Record<string, Reminder>> = {
  SERVICE_REMINDER_SETTINGS: {
    alerts: Object.values(maintenance),
    alertAt(held, countsRivets) {
      const { ServiceReminderCounterCurrentValue: count, ServiceReminderCounterAlertThreshold } =
        held as sts.IServiceReminderSettings;
      const left = Number(ServiceReminderCounterAlertThreshold) - Number(count);
      if (left <= 0) return countsRivets ? maintenance.jawsWorn : maintenance.due;
      return left <= soonMinutes && !countsRivets ? maintenance.soon : undefined;
    },
  },
  DAILY_ELV_REMINDER: {
    alerts: [dailyLimit],
    alertAt(held) {
      const { DailyElvReminderCounterCurrentValue: count, DailyElvReminderAlertSetThreshold } =
        held as sts.IDailyElvReminder;
      return Number(count) >= Number(DailyElvReminderAlertSetThreshold) ? dailyLimit : undefined;
    },
  },
  // A tool does not reveal how long it has worked without a rest.
  REST_REMINDER: { alerts: ["POWERTRAIN_EVENT_CYCLE_DURATION_ERROR"] },
} satisfies Partial<Record<RecordName, Reminder>>;

/** The alerts of a tool after the count of one of its reminders has changed. */
export function remind(
  alerts: readonly string[],
  { name, held, countsRivets }: { name: string; held: WireRecord; countsRivets: boolean },
): string[] {
  const { alerts: own = [], alertAt } = reminders[name] ?? {};
  const others = alerts.filter((alert) => !own.includes(alert));
  const now = alertAt?.(held, countsRivets);
  return now ? [...others, now] : others;
}
