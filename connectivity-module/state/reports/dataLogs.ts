import type { CapabilityName } from "../../vocabulary/capabilities";
import type { CapabilityName as NfcCapabilityName } from "../../vocabulary/nfcCapabilities";
import type { CloudDataLogs } from "../cloud";

// What tools count, by the names under which the cloud knows it.

export const bluetoothDataLogs = {
  totalMotorRuntime: "MOTOR_TOTAL_RUNTIME",
  switchCycleCounter: "MOTOR_SWITCH_TOTAL_CYCLES",
  kickbackActivation: "TOOL_KICKBACK_TOTAL_ACTIVATIONS",
  connectedTimes: "TOOL_SMARTPHONE_TOTAL_CONNECTIONS",
  cutoff: "TOOL_CUTOFF_HISTOGRAM",
  batteryCurrent: "BATTERY_CURRENT_HISTOGRAM",
  workingDirection: "MOTOR_WORKING_DIRECTION_HISTOGRAM",
  cycleDuration: "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
  derating: "TOOL_DERATING_HISTOGRAM",
  pcbaTemperature: "POWERTRAIN_PCBA_TEMPERATURE_HISTOGRAM",
  inputPower: "MOTOR_INPUT_POWER_HISTOGRAM",
  batteryTemperature: "BATTERY_TEMPERATURE_HISTOGRAM",
  runtimeElectronicsCounter: "TOOL_ELECTRONICS_TOTAL_RUNTIME",
  rivetCycleCount: "MOTOR_RIVET_TOTAL_CYCLES",
  batteryType: "BATTERY_TYPE_HISTOGRAM",
  restartProtectionCounter: "TOOL_RESTART_PROTECTION_TOTAL_ACTIVATIONS",
  crashDetectionCounter: "TOOL_DROP_DETECTION_TOTAL_ACTIVATIONS",
  runtimeModeSettings: "MOTOR_RUNTIME_MODE_OF_OPERATION_HISTOGRAM",
  runtimeRPMSettings: "MOTOR_RUNTIME_SPEED_LEVEL_HISTOGRAM",
  serviceDoneCounter: "TOOL_MAINTENANCE_TOTAL_DONE",
  runtimeLeftCounter: "MOTOR_TOTAL_LEFT_RUNTIME",
  motorCurrent: "MOTOR_CURRENT_HISTOGRAM",
  motorRPM: "MOTOR_RPM_HISTOGRAM",
  cycleDurationAboveThreshold: "POWERTRAIN_CYCLE_DURATION_ABOVE_THRESHOLD_HISTOGRAM",
  batteryTemperatureStart: "BATTERY_TEMPERATURE_START_HISTOGRAM",
  batteryTemperatureEnd: "BATTERY_TEMPERATURE_END_HISTOGRAM",
  motorTemperatureStart: "MOTOR_TEMPERATURE_START_HISTOGRAM",
  motorTemperatureEnd: "MOTOR_TEMPERATURE_END_HISTOGRAM",
  pcbaTemperatureStart: "POWERTRAIN_PCBA_TEMPERATURE_START_HISTOGRAM",
  pcbaTemperatureEnd: "POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM",
  runtimeChiselingCounter: "MOTOR_TOTAL_CHISELING_RUNTIME",
  runtimeDrillingCounter: "MOTOR_TOTAL_DRILLING_RUNTIME",
  runtimeImpactDrillingCounter: "MOTOR_TOTAL_HAMMER_DRILLING_RUNTIME",
  switchCycleChiselingCounter: "MOTOR_TOTAL_CHISELING_SWITCH_CYCLES",
  switchCycleDrillingCounter: "MOTOR_TOTAL_DRILLING_SWITCH_CYCLES",
  switchCycleImpactDrillingCounter: "MOTOR_TOTAL_HAMMER_DRILLING_SWITCH_CYCLES",
  runtimeElvCounter: "MOTOR_TOTAL_ELV_RUNTIME",
  elvRestCounter: "TOOL_ELV_REMINDER_TOTAL_ACTIVATIONS",
  motorPower: "MOTOR_POWER_HISTOGRAM",
  toolOrientation: "TOOL_ORIENTATION_HISTOGRAM",
  cleaningCyclesCounter: "TOOL_CLEANING_COUNTER",
} as const satisfies Readonly<Record<string, CapabilityName>>;

export const nfcDataLogs = {
  totalMotorRuntime: "RUNTIME_MOTOR_COUNTER",
  runtimeElectronicsCounter: "RUNTIME_ELECTRONICS_COUNTER",
  runtimeLeftCounter: "RUNTIME_LEFT_COUNTER",
  switchCycleCounter: "SWITCH_CYCLES_COUNTER",
  cutoff: "CUTOFF_HISTOGRAM",
  batteryType: "BATTERY_TYPE_HISTOGRAM",
  batteryTemperatureEnd: "BATTERY_TEMPERATURE_END_HISTOGRAM",
  pcbaTemperatureEnd: "PCBA_TEMPERATURE_END_HISTOGRAM",
  cycleDuration: "CYCLE_DURATION_HISTOGRAM",
  motorPower: "MOTOR_POWER_HISTOGRAM",
  motorRPM: "MOTOR_RPM_HISTOGRAM",
  powerIntegralCounter: "POWER_INTEGRAL_COUNTER",
  pcbaStartCounter: "PCBA_START_COUNTER",
  precisionClutchCounter: "PRECISION_CLUTCH_COUNTER",
  tighteningStatus: "TIGHTENING_STATUS_HISTOGRAM",
  tighteningMode: "TIGHTENING_MODE_HISTOGRAM",
  applicationJudgement: "APPLICATION_JUDGEMENT",
} as const satisfies Readonly<Record<string, NfcCapabilityName>>;

type Bins = readonly (number | null | undefined)[];
type Logged = number | Bins;

/** A missing bin counts as 0, but a single NaN makes the whole histogram invalid. */
const toBins = (counts: Bins) =>
  counts.some(Number.isNaN)
    ? null
    : Object.fromEntries(counts.map((count, at) => [`bin${at + 1}`, count ?? 0]));

function toCloudForm(name: string, value: unknown) {
  if (name.endsWith("_HISTOGRAM")) return Array.isArray(value) ? toBins(value as Bins) : null;
  return typeof value === "number" && !Number.isNaN(value) ? value : null;
}

export const toCloudDataLogs = <Name extends string>(
  names: Readonly<Record<string, Name>>,
  values: Readonly<Partial<Record<Name, Logged>>>,
): CloudDataLogs =>
  Object.fromEntries(
    Object.entries<Name>(names).map(([member, name]) => [member, toCloudForm(name, values[name])]),
  );

const binNumber = ([name]: [string, unknown]) => Number(name.slice("bin".length));

const toCounts = (told: CloudDataLogs[string]) =>
  typeof told === "number"
    ? told
    : Object.entries(told ?? {})
        .sort((one, other) => binNumber(one) - binNumber(other))
        .map(([, count]) => count);

/** Converts the data logs of an NFC tool from the cloud, back to the capability names that the pages use. */
export const transformNfcDataLogsInverse = (
  dataLogs: CloudDataLogs = {},
): { readonly [Name in NfcCapabilityName]?: { value: ReturnType<typeof toCounts> } } =>
  Object.fromEntries(
    Object.entries(nfcDataLogs)
      .filter(([member]) => dataLogs[member] !== undefined)
      .map(([member, name]) => [name, { value: toCounts(dataLogs[member] ?? null) }]),
  );
