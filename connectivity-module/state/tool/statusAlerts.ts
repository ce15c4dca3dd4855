import { type AlertKey, alertKeys } from "../../vocabulary/alerts";
import type { StatusLevelType } from "../../vocabulary/capabilityValues";
import type { AlertName, Status } from "../../vocabulary/tools";

interface Level {
  /** The alert for the level itself. */
  overall: AlertKey;
  /** Which of the reported names count, and what each one means. */
  names?: "warnings" | "errors" | "fatals";
  keys?: Readonly<Partial<Record<AlertName, AlertKey>>>;
}

/** Turns the status of the tool, its battery or its powertrain into alert keys, that of the level first. */
const transform =
  (levels: Readonly<Partial<Record<StatusLevelType, Level>>>) =>
  (status?: Status): AlertKey[] => {
    const level = status && levels[status.status];
    if (!level) return [];
    const { overall, names, keys = {} } = level;
    const reported = names ? status[names] : [];
    return [overall, ...reported.flatMap((name) => keys[name] ?? [])];
  };

export const transformToolAlerts = transform({
  NORMAL: { overall: alertKeys.NOTIFICATION_MCU_EVENT_OVERALL_OK },
  WARNING: {
    overall: alertKeys.WARNING_MCU_EVENT_OVERALL,
    names: "warnings",
    keys: { AIRFLOW: alertKeys.WARNING_MCU_EVENT_AIRFLOW },
  },
  ERROR: {
    overall: alertKeys.ERROR_MCU_EVENT_OVERALL,
    names: "errors",
    keys: {
      KICKBACK: alertKeys.NOTIFICATION_KICKBACK_CONTROL,
      DROP_DETECTION: alertKeys.NOTIFICATION_DROP_DETECTION,
      RESTART_PROTECTION: alertKeys.NOTIFICATION_RESTART_PROTECTION,
      FREE_FALL: alertKeys.ERROR_MCU_EVENT_FREE_FALL_DETECTION,
    },
  },
  FATAL: {
    overall: alertKeys.FATAL_MCU_EVENT_OVERALL,
    names: "fatals",
    keys: { ACCELERATION_SENSOR: alertKeys.FATAL_MCU_EVENT_ACCELERATION_SENSOR },
  },
});

export const transformBatteryAlerts = transform({
  NORMAL: { overall: alertKeys.NOTIFICATION_BATTERY_EVENT_OVERALL_OK },
  WARNING: {
    overall: alertKeys.WARNING_BATTERY_EVENT_OVERALL,
    names: "warnings",
    keys: {
      LOW_LEVEL: alertKeys.WARNING_BATTERY_EVENT_SOC,
      OVERHEATING: alertKeys.WARNING_BATTERY_OVERHEATING,
    },
  },
  ERROR: {
    overall: alertKeys.ERROR_BATTERY_EVENT_OVERALL,
    names: "errors",
    keys: {
      LOW_LEVEL: alertKeys.ERROR_BATTERY_EVENT_SOC,
      OVERHEATING: alertKeys.ERROR_BATTERY_OVERHEATING,
    },
  },
  FATAL: {
    overall: alertKeys.FATAL_BATTERY_EVENT_OVERALL,
    names: "fatals",
    keys: { OVERHEATING: alertKeys.FATAL_BATTERY_OVERHEATING },
  },
});

const runtime = {
  MOTOR_TOTAL_RUNTIME_PRE_EVENT: alertKeys.WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE,
  MOTOR_TOTAL_RUNTIME_EVENT: alertKeys.WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME,
};

export const transformPowertrainAlerts = transform({
  // A tool also reports a normal status when maintenance is due.
  NORMAL: {
    overall: alertKeys.NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK,
    names: "warnings",
    keys: runtime,
  },
  WARNING: {
    overall: alertKeys.WARNING_POWERTRAIN_EVENT_OVERALL,
    names: "warnings",
    keys: {
      ...runtime,
      ECO_MODE: alertKeys.WARNING_POWERTRAIN_EVENT_ECO_MODE,
      MOTOR_OVERHEATING: alertKeys.WARNING_MOTOR_OVERHEATING,
      PCBA_OVERHEATING: alertKeys.WARNING_PCB_OVERHEATING,
      SPINDLE: alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_STATE,
      SPINDLE_CLEANING_DUE: alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE,
      SPINDLE_REPLACEMENT_DUE: alertKeys.WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE,
    },
  },
  ERROR: {
    overall: alertKeys.ERROR_POWERTRAIN_EVENT_OVERALL,
    names: "errors",
    keys: {
      CYCLE_DURATION: alertKeys.ERROR_POWERTRAIN_EVENT_CYCLE_DURATION,
      ECO_MODE: alertKeys.ERROR_POWERTRAIN_EVENT_ECO_MODE,
      MOTOR_OVERHEATING: alertKeys.ERROR_MOTOR_TEMPERATURE,
      PCBA_OVERHEATING: alertKeys.ERROR_PCB_TEMPERATURE,
      SPINDLE: alertKeys.ERROR_POWERTRAIN_EVENT_SPINDLE_STATE,
      UNDERVOLTAGE: alertKeys.ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE,
      ELV_DURATION: alertKeys.ERROR_POWERTRAIN_EVENT_ELV_DURATION,
    },
  },
});
