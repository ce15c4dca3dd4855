import type { AlertCategory, AlertKey } from "../vocabulary/alerts";

/**
 * An alert that a tool can raise. Without texts it is never shown itself, but it may let other alerts be shown, see
 * `gates`.
 */
export interface ToolAlertDefinition {
  readonly key: AlertKey;
  readonly category?: AlertCategory;
  /** Keys of texts. */
  readonly title?: string;
  readonly content?: string;
}

/** The category of each alert, and the name of its texts. */
const meanings = {
  WARNING_BATTERY_EVENT_OVERALL: ["WARNING"],
  WARNING_POWERTRAIN_EVENT_OVERALL: ["WARNING"],
  ERROR_BATTERY_EVENT_OVERALL: ["ERROR"],
  ERROR_POWERTRAIN_EVENT_OVERALL: ["ERROR"],
  ERROR_MCU_EVENT_OVERALL: ["NOTIFICATION"],
  NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK: [undefined],
  WARNING_BATTERY_EVENT_SOC: ["WARNING", "socWarning"],
  WARNING_BATTERY_OVERHEATING: ["WARNING", "tempWarning"],
  WARNING_MOTOR_OVERHEATING: ["WARNING", "motorTempWarning"],
  WARNING_PCB_OVERHEATING: ["WARNING", "powerPCBATempWarning"],
  WARNING_POWERTRAIN_EVENT_SPINDLE_CLEANING_DUE: ["WARNING", "spindleCleaningDueWarning"],
  WARNING_POWERTRAIN_EVENT_SPINDLE_REPLACEMENT_DUE: ["WARNING", "spindleReplacementDueWarning"],
  WARNING_POWERTRAIN_EVENT_SPINDLE_STATE: ["WARNING", "spindleStateDueWarning"],
  WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_PRE: ["WARNING", "runtimePreWarning"],
  WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME: ["WARNING", "runtimeWarning"],
  WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK: ["WARNING", "runtimeWarning"],
  ERROR_BATTERY_EVENT_SOC: ["ERROR", "socError"],
  ERROR_BATTERY_OVERHEATING: ["ERROR", "tempError"],
  ERROR_MOTOR_TEMPERATURE: ["ERROR", "motorTempError"],
  ERROR_PCB_TEMPERATURE: ["ERROR", "powerPCBATempError"],
  ERROR_POWERTRAIN_EVENT_SPINDLE_STATE: ["ERROR", "spindleStateError"],
  ERROR_POWERTRAIN_EVENT_CYCLE_DURATION: ["ERROR", "cycleDurationError"],
  ERROR_POWERTRAIN_EVENT_ELV_DURATION: ["ERROR", "elvDurationError"],
  ERROR_POWERTRAIN_EVENT_UNDERVOLTAGE: ["ERROR"],
  ERROR_POWERTRAIN_EVENT_ECO_MODE: ["ERROR"],
  NOTIFICATION_KICKBACK_CONTROL: ["NOTIFICATION", "kickbackError"],
  NOTIFICATION_RESTART_PROTECTION: ["NOTIFICATION", "restartProtectionError"],
  NOTIFICATION_DROP_DETECTION: ["NOTIFICATION", "dropControlDetectionError"],
} as const satisfies Partial<
  Record<AlertKey, readonly [category: AlertCategory | undefined, text?: string]>
>;

type KnownKey = keyof typeof meanings;

/** The alerts of a family of tools. An entry can replace the usual text of its key. */
export function alertsOf(
  family: string,
  ...keys: readonly (KnownKey | readonly [KnownKey, text: string, content?: string])[]
): readonly ToolAlertDefinition[] {
  return keys.map((entry) => {
    const [key, ownText, content = "content"] = typeof entry === "string" ? [entry] : entry;
    const [category, usualText] = meanings[key];
    const text = ownText ?? usualText;
    const at = `toolDetail.alerts.alertDetail.${family}.${text}`;
    return { key, category, ...(text && { title: `${at}.title`, content: `${at}.${content}` }) };
  });
}

/**
 * Overall alerts. Other alerts are shown only while the overall alert for them is reported too, see
 * `filterAlertByAlertType`.
 */
export const gates = alertsOf(
  "",
  "WARNING_BATTERY_EVENT_OVERALL",
  "WARNING_POWERTRAIN_EVENT_OVERALL",
  "ERROR_BATTERY_EVENT_OVERALL",
  "ERROR_POWERTRAIN_EVENT_OVERALL",
);

/** For drills, grinders and hammers that report all of these. */
export const drillAlerts = [
  ...gates,
  ...alertsOf(
    "halvek4",
    "ERROR_MCU_EVENT_OVERALL",
    "WARNING_BATTERY_EVENT_SOC",
    "WARNING_BATTERY_OVERHEATING",
    "WARNING_MOTOR_OVERHEATING",
    "WARNING_PCB_OVERHEATING",
    "ERROR_BATTERY_EVENT_SOC",
    "ERROR_BATTERY_OVERHEATING",
    "ERROR_MOTOR_TEMPERATURE",
    "ERROR_PCB_TEMPERATURE",
    "NOTIFICATION_KICKBACK_CONTROL",
    "NOTIFICATION_RESTART_PROTECTION",
    "NOTIFICATION_DROP_DETECTION",
  ),
];

export const withoutAlerts = (
  alerts: readonly ToolAlertDefinition[],
  ...keys: readonly KnownKey[]
) => alerts.filter(({ key }) => !keys.some((missing) => missing === key));

export const electronics = ["ERROR_POWERTRAIN_EVENT_OVERALL", "electronicsAlertsError"] as const;

/** For NFC tools. */
export const nfcAlerts = (
  family: string,
  runtime: KnownKey = "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
) =>
  alertsOf(
    family,
    "WARNING_POWERTRAIN_EVENT_OVERALL",
    "ERROR_BATTERY_EVENT_OVERALL",
    "ERROR_POWERTRAIN_EVENT_OVERALL",
    runtime,
    "ERROR_BATTERY_OVERHEATING",
    ["ERROR_PCB_TEMPERATURE", "powerPCBATempError", "contentNfc"],
  );
