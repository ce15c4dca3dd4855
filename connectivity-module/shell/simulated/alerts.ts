import type { AlertKey } from "../../vocabulary/alerts";

/** The alerts that a simulated tool can raise: overall alerts, and the single alerts behind them. */
export interface AlertChoice {
  overall: readonly AlertKey[];
  single: readonly AlertKey[];
}

const warnings = ["WARNING_BATTERY_EVENT_OVERALL", "WARNING_POWERTRAIN_EVENT_OVERALL"] as const;
const errors = ["ERROR_BATTERY_EVENT_OVERALL", "ERROR_POWERTRAIN_EVENT_OVERALL"] as const;
const notice = "ERROR_MCU_EVENT_OVERALL";

const low = "WARNING_BATTERY_EVENT_SOC";
const empty = "ERROR_BATTERY_EVENT_SOC";
const warm = ["WARNING_BATTERY_OVERHEATING", "WARNING_PCB_OVERHEATING"] as const;
const hot = ["ERROR_BATTERY_OVERHEATING", "ERROR_PCB_TEMPERATURE"] as const;
const motorWarm = "WARNING_MOTOR_OVERHEATING";
const motorHot = "ERROR_MOTOR_TEMPERATURE";
const kickback = "NOTIFICATION_KICKBACK_CONTROL";
const notifications = [
  kickback,
  "NOTIFICATION_RESTART_PROTECTION",
  "NOTIFICATION_DROP_DETECTION",
] as const;

const worn: readonly AlertKey[] = [
  low,
  ...warm,
  "WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE",
  "WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE",
  "WARNING_POWERTRAIN_EVENT_SPINDLE_STATE",
];
const broken: readonly AlertKey[] = [empty, ...hot, "ERROR_POWERTRAIN_EVENT_SPINDLE_STATE"];

const everything = [...warnings, ...errors, notice] as const;

/** Named after what is wrong with the tool. */
export const alertChoices = {
  wornSpindle: { overall: warnings, single: worn },
  brokenSpindle: { overall: errors, single: broken },
  anySpindle: { overall: [...warnings, ...errors], single: [...worn, ...broken] },
  exhausted: { overall: errors, single: [empty, ...hot] },
  battery: { overall: [warnings[0], errors[0]], single: [low, empty] },
  lowBattery: { overall: [warnings[0]], single: [low] },
  heat: { overall: [...warnings, ...errors], single: [...warm, ...hot] },
  heatAndKickback: { overall: everything, single: [low, ...warm, empty, ...hot, kickback] },
  motorHeat: {
    overall: everything,
    single: [...warm, motorWarm, empty, hot[0], motorHot, kickback],
  },
  allButSpindle: {
    overall: everything,
    single: [low, ...warm, motorWarm, empty, ...hot, motorHot, ...notifications],
  },
  safety: { overall: [notice], single: notifications },
  kickback: { overall: [notice], single: [kickback] },
} as const satisfies Readonly<Record<string, AlertChoice>>;
