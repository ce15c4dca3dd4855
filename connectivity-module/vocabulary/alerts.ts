import { textEnum } from "./textEnum";

/**
 * The alerts that a tool can report. Phones store these texts, so the last five keep theirs although they differ from
 * the keys.
 */
export const alertKeys = {
  ...textEnum(
    "NOTIFICATION_BATTERY_EVENT_OVERALL_OK",
    "WARNING_BATTERY_EVENT_OVERALL",
    "WARNING_BATTERY_EVENT_SOC",
    "WARNING_BATTERY_OVERHEATING",
    "ERROR_BATTERY_EVENT_OVERALL",
    "ERROR_BATTERY_EVENT_SOC",
    "ERROR_BATTERY_OVERHEATING",

    "NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK",
    "WARNING_POWERTRAIN_EVENT_OVERALL",
    "WARNING_MOTOR_OVERHEATING",
    "WARNING_PCB_OVERHEATING",
    "WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE",
    "WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE",
    "WARNING_POWERTRAIN_EVENT_SPINDLE_STATE",
    "WARNING_POWERTRAIN_EVENT_ECO_MODE",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE",
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
    // From the reminder that the app keeps for tools without one of their own.
    "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK",
    "ERROR_POWERTRAIN_EVENT_OVERALL",
    "ERROR_MOTOR_TEMPERATURE",
    "ERROR_PCB_TEMPERATURE",
    "ERROR_POWERTRAIN_EVENT_SPINDLE_STATE",
    "ERROR_POWERTRAIN_EVENT_ECO_MODE",
    "ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE",
    "ERROR_POWERTRAIN_EVENT_CYCLE_DURATION",
    "ERROR_POWERTRAIN_EVENT_ELV_DURATION",

    "NOTIFICATION_MCU_EVENT_OVERALL_OK",
    "WARNING_MCU_EVENT_OVERALL",
    "ERROR_MCU_EVENT_OVERALL",
    "NOTIFICATION_KICKBACK_CONTROL",
    "NOTIFICATION_RESTART_PROTECTION",
    "NOTIFICATION_DROP_DETECTION",
    "ERROR_MCU_EVENT_FREE_FALL_DETECTION",
  ),
  FATAL_BATTERY_EVENT_OVERALL: "BATTERY_EVENT_OVERALL_FATAL",
  FATAL_BATTERY_OVERHEATING: "BATTERY_EVENT_TEMP_FATAL",
  WARNING_MCU_EVENT_AIRFLOW: "MCU_EVENT_AIRFLOW_WARNING",
  FATAL_MCU_EVENT_OVERALL: "MCU_EVENT_OVERALL_FATAL",
  FATAL_MCU_EVENT_ACCELERATION_SENSOR: "MCU_EVENT_ACCELERATION_SENSOR_FATAL",
} as const;
export type AlertKey = (typeof alertKeys)[keyof typeof alertKeys];

export const alertCategories = textEnum("ERROR", "WARNING", "NOTIFICATION");
export type AlertCategory = keyof typeof alertCategories;

/** How soon an alert may come again: after that time, on a later day, or once the earlier one is inactive. */
export const durationType = textEnum(
  "THIRTY_SECONDS",
  "FIVE_MINUTES",
  "TEN_MINUTES",
  "ONE_HOUR",
  "ONE_DAY",
  "NO_LIMIT",
);
export type DurationType = keyof typeof durationType;

/** A tool's current alerts. Each key maps to itself. */
export type AlertMap = Readonly<Partial<Record<AlertKey, AlertKey>>>;

export const alertMapOf = (keys: readonly AlertKey[]): AlertMap =>
  Object.fromEntries(keys.map((key) => [key, key]));

/** An entry in the list of a tool's alerts. */
export interface ToolAlert {
  key: AlertKey;
  durationType: DurationType;
  /** Made of the key and the time, so it is unique among the tool's alerts. */
  id: string;
  type?: AlertCategory;
  /** Keys of texts. */
  title?: string;
  content: string;
  read: boolean;
  deleted: boolean;
  /** The alert comes from an earlier connection. */
  inactive: boolean;
  /** Milliseconds since 1970. */
  date: number;
}
