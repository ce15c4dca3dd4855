import { StatusEvent } from "../../nfc/fields/featureValues";
import { type AlertKey, alertKeys } from "../../vocabulary/alerts";

interface Group {
  /** Comes before the other alerts of its group, which the app ignores without it. */
  overall: AlertKey;
  keys: Readonly<Partial<Record<StatusEvent, AlertKey>>>;
}

/** Turns the codes of an NFC tool into alert keys, group by group. */
const transform =
  (groups: readonly Group[]) =>
  (codes: readonly StatusEvent[] = []): AlertKey[] =>
    groups.flatMap(({ overall, keys }) => {
      const own = codes.flatMap((code) => keys[code] ?? []);
      return own.length > 0 ? [overall, ...own] : [];
    });

export const transformErrorAlerts = transform([
  {
    overall: alertKeys.ERROR_POWERTRAIN_EVENT_OVERALL,
    keys: {
      [StatusEvent.POWERTRAIN_EVENT_POWER_PCBA_TEMP]: alertKeys.ERROR_PCB_TEMPERATURE,
      [StatusEvent.POWERTRAIN_EVENT_MOTOR_TEMP]: alertKeys.ERROR_MOTOR_TEMPERATURE,
      [StatusEvent.POWERTRAIN_EVENT_ECO_MODE]: alertKeys.ERROR_POWERTRAIN_EVENT_ECO_MODE,
      [StatusEvent.POWERTRAIN_EVENT_SPINDLE_STATE]: alertKeys.ERROR_POWERTRAIN_EVENT_SPINDLE_STATE,
      [StatusEvent.POWERTRAIN_EVENT_UNDERVOLTAGE_ERROR]:
        alertKeys.ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE,
      [StatusEvent.POWERTRAIN_EVENT_CYCLE_DURATION_ERROR]:
        alertKeys.ERROR_POWERTRAIN_EVENT_CYCLE_DURATION,
      [StatusEvent.POWERTRAIN_EVENT_DAILY_ELV_REMINDER]:
        alertKeys.ERROR_POWERTRAIN_EVENT_ELV_DURATION,
    },
  },
  {
    overall: alertKeys.ERROR_MCU_EVENT_OVERALL,
    keys: {
      [StatusEvent.MCU_EVENT_KICKBACK]: alertKeys.NOTIFICATION_KICKBACK_CONTROL,
      [StatusEvent.MCU_EVENT_RESTART_PROTECTION]: alertKeys.NOTIFICATION_RESTART_PROTECTION,
      [StatusEvent.MCU_EVENT_DROP_DETECTION]: alertKeys.NOTIFICATION_DROP_DETECTION,
      [StatusEvent.MCU_EVENT_FREE_FALL_DETECTION]: alertKeys.ERROR_MCU_EVENT_FREE_FALL_DETECTION,
    },
  },
  {
    overall: alertKeys.ERROR_BATTERY_EVENT_OVERALL,
    keys: {
      [StatusEvent.BATTERY_EVENT_TEMP]: alertKeys.ERROR_BATTERY_OVERHEATING,
      [StatusEvent.BATTERY_EVENT_SOC]: alertKeys.ERROR_BATTERY_EVENT_SOC,
    },
  },
]);

export const transformWarningAlerts = transform([
  {
    overall: alertKeys.WARNING_POWERTRAIN_EVENT_OVERALL,
    keys: {
      [StatusEvent.POWERTRAIN_EVENT_POWER_PCBA_TEMP]: alertKeys.WARNING_PCB_OVERHEATING,
      [StatusEvent.POWERTRAIN_EVENT_MOTOR_TEMP]: alertKeys.WARNING_MOTOR_OVERHEATING,
      [StatusEvent.POWERTRAIN_EVENT_ECO_MODE]: alertKeys.WARNING_POWERTRAIN_EVENT_ECO_MODE,
      [StatusEvent.POWERTRAIN_EVENT_SPINDLE_STATE]:
        alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_STATE,
      [StatusEvent.POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE]:
        alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE,
      [StatusEvent.POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE]:
        alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE,
      [StatusEvent.POWERTRAIN_EVENT_SERVICE_REMINDER_SECOND_WARNING]:
        alertKeys.WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME,
    },
  },
  {
    overall: alertKeys.WARNING_MCU_EVENT_OVERALL,
    keys: { [StatusEvent.MCU_EVENT_AIRFLOW]: alertKeys.WARNING_MCU_EVENT_AIRFLOW },
  },
  {
    overall: alertKeys.WARNING_BATTERY_EVENT_OVERALL,
    keys: {
      [StatusEvent.BATTERY_EVENT_TEMP]: alertKeys.WARNING_BATTERY_OVERHEATING,
      [StatusEvent.BATTERY_EVENT_SOC]: alertKeys.WARNING_BATTERY_EVENT_SOC,
    },
  },
]);
