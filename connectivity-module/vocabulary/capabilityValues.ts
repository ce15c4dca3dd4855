import { textEnum } from "./textEnum";

// The fixed words that occur in the values of capabilities.

export const ToolAlerts = textEnum(
  "ACCELERATION_SENSOR",
  "AIRFLOW",
  "DROP_DETECTION",
  "FREE_FALL",
  "KICKBACK",
  "RESTART_PROTECTION",
);
export type ToolAlerts = keyof typeof ToolAlerts;

export const PowertrainAlerts = textEnum(
  "CYCLE_DURATION",
  "ECO_MODE",
  "ELV_DURATION",
  "MOTOR_OVERHEATING",
  "MOTOR_TOTAL_RUNTIME_EVENT",
  "MOTOR_TOTAL_RUNTIME_PRE_EVENT",
  "PCBA_OVERHEATING",
  "SPINDLE",
  "SPINDLE_CLEANING_DUE",
  "SPINDLE_REPLACEMENT_DUE",
  "UNDERVOLTAGE",
);
export type PowertrainAlerts = keyof typeof PowertrainAlerts;

export const BatteryAlerts = textEnum("LOW_LEVEL", "OVERHEATING");
export type BatteryAlerts = keyof typeof BatteryAlerts;

export const StatusLevelType = textEnum("NORMAL", "WARNING", "ERROR", "FATAL");
export type StatusLevelType = keyof typeof StatusLevelType;

export const RestrictionLevel = textEnum("HIGH", "MEDIUM", "LOW", "UNRECOGNIZED");
export type RestrictionLevel = keyof typeof RestrictionLevel;

export const ModeOfBrightness = textEnum("AUTO", "FIXED");
export type ModeOfBrightness = keyof typeof ModeOfBrightness;

export const ModeOfOperation = textEnum(
  "ALL",
  "ASC_MAX_SPEED",
  "AUTO",
  "CUSTOM_A",
  "CUSTOM_B",
  "DEFAULT",
  "ECO",
  "FAVORITE",
  "HIGH_ALTITUDE",
  "MANUAL",
  "SOFT",
  "SPEED_SELECTION",
  "TURBO",
);
export type ModeOfOperation = keyof typeof ModeOfOperation;

export const ApplicationSelection = textEnum(
  "ALL",
  "CHISEL",
  "HAMMER_DRILL",
  "IMPACT_DRIVE",
  "UNDEFINED",
);
export type ApplicationSelection = keyof typeof ApplicationSelection;

export const SpindleMotion = textEnum("ALL", "LINEAR", "ROTATE_LEFT", "ROTATE_RIGHT", "UNDEFINED");
export type SpindleMotion = keyof typeof SpindleMotion;

export const TimerMode = textEnum("OFF", "ON", "DIM_LOW", "DIM_HIGH");
export type TimerMode = keyof typeof TimerMode;

export const ParameterAllowanceState = textEnum("ALLOW_ALL", "DENY_ALL", "ONE");
export type ParameterAllowanceState = keyof typeof ParameterAllowanceState;

export const KickbackSensitivity = textEnum("EARLIER", "LATER", "REGULAR");
export type KickbackSensitivity = keyof typeof KickbackSensitivity;

export const ImpactControlMode = textEnum(
  "WOOD_SCREW",
  "METAL_BOLT",
  "SELFTAPPING_SCREW",
  "CUSTOM",
);
export type ImpactControlMode = keyof typeof ImpactControlMode;

export const ImpactControlType = textEnum("START_STOP", "AUTO");
export type ImpactControlType = keyof typeof ImpactControlType;
