import { textEnum } from "./textEnum";

/** What a tool can report. Phones have stored these texts, so that the five that bear another name keep it. */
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
    // Of the reminder that the app itself keeps for tools without one.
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

/** The alerts that a tool has at a moment: each key stands for itself. */
export type AlertMap = Readonly<Partial<Record<AlertKey, AlertKey>>>;

export const alertMapOf = (keys: readonly AlertKey[]): AlertMap =>
  Object.fromEntries(keys.map((key) => [key, key]));

/** An entry in the list of a tool's alerts. */
export interface ToolAlert {
  key: AlertKey;
  durationType: DurationType;
  /** The key and the time, which tell it from all others of the tool. */
  id: string;
  type?: AlertCategory;
  /** Keys of texts. */
  title?: string;
  content: string;
  read: boolean;
  deleted: boolean;
  /** Of an earlier connection. */
  inactive: boolean;
  /** Milliseconds since 1970. */
  date: number;
}
