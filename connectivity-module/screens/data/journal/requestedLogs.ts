import type { ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import type { AnyCapabilityName } from "#/connectivity-module/state/tool/capabilities";

/** The names by which the cloud is asked for a tool's logs. */
const cloudNames: { readonly [Name in AnyCapabilityName]?: string } = {
  RUNTIME_MOTOR_COUNTER: "MOTOR_TOTAL_RUNTIME",
  RUNTIME_ELECTRONICS_COUNTER: "TOOL_ELECTRONICS_TOTAL_RUNTIME",
  RUNTIME_LEFT_COUNTER: "MOTOR_TOTAL_LEFT_RUNTIME",
  SWITCH_CYCLES_COUNTER: "MOTOR_SWITCH_TOTAL_CYCLES",
  POWER_INTEGRAL_COUNTER: "MOTOR_POWER_INTEGRAL_COUNTER",
  PCBA_START_COUNTER: "POWERTRAIN_PCBA_START_COUNTER",
  PRECISION_CLUTCH_COUNTER: "POWERTRAIN_PRECISION_CLUTCH_COUNTER",
  CUTOFF_HISTOGRAM: "TOOL_CUTOFF_HISTOGRAM",
  BATTERY_TYPE_HISTOGRAM: "BATTERY_TYPE_HISTOGRAM",
  BATTERY_TEMPERATURE_END_HISTOGRAM: "BATTERY_TEMPERATURE_END_HISTOGRAM",
  PCBA_TEMPERATURE_END_HISTOGRAM: "POWERTRAIN_PCBA_TEMPERATURE_END_HISTOGRAM",
  CYCLE_DURATION_HISTOGRAM: "POWERTRAIN_CYCLE_DURATION_HISTOGRAM",
  MOTOR_POWER_HISTOGRAM: "MOTOR_POWER_HISTOGRAM",
  MOTOR_RPM_HISTOGRAM: "MOTOR_RPM_HISTOGRAM",
  SERVICE_RECORDS: "TOOL_MAINTENANCE_HISTOGRAM",
  TIGHTENING_STATUS_HISTOGRAM: "TOOL_TIGHTENING_STATUS_HISTOGRAM",
  TIGHTENING_MODE_HISTOGRAM: "TOOL_TIGHTENING_MODE_HISTOGRAM",
};

/** The cloud's names of all logs that a report of the tool shows. */
export function requestedLogs({ simpleData, chart }: ToolUIConfig["usageInfo"]): string[] {
  const items = [...simpleData.flat(), ...chart];
  const shown = items.map((item) => ("capabilityName" in item ? item.capabilityName : undefined));
  return ["RUNTIME_MOTOR_COUNTER" as const, ...shown].flatMap(
    (name) => (name && cloudNames[name]) ?? [],
  );
}
