import type { ToolAlert } from "../../vocabulary/alerts";
import type { AnyCapabilityName, CapabilityValues } from "../tool/capabilities";
import type { DeviceRecord } from "../tool/record";

const fields = [
  "ptId",
  "eloNumber",
  "baretoolNumber",
  "serialNumber",
  "toolName",
  "isNfc",
  "moduleVariant",
  "coinLow",
  "busProtocol",
  "powerSource",
  "isEloAwake",
  "isWakeUpAllowed",
  "isLocked",
  "isConnectedToMobileClient",
  "batteryLevel",
  "activeModeOfOperation",
  "activeApplicationSelectSetting",
  "activeSpindleMotionSetting",
  "activeSpeedLevel",
  "activeAbrControlLevel",
  "isAbrControlEnabled",
  "serviceRecords",
  "failures",
  "simulateServiceReminderSetting",
  "geolocation",
  "lastSeenDate",
  "updatedDate",
] as const satisfies readonly (keyof DeviceRecord)[];

/** The part of a tool's record that the cloud is told. */
export type ReportedTool = Pick<DeviceRecord, (typeof fields)[number]> & {
  readonly toolAlerts?: readonly Pick<ToolAlert, "key" | "date">[];
  readonly capabilities: {
    readonly [Name in AnyCapabilityName]?: { readonly value?: CapabilityValues[Name] };
  };
};

/** Copies only what a report needs, as the full record is five times as large. */
export function pickReported(tool: DeviceRecord): ReportedTool {
  const told = Object.entries(tool.capabilities).filter(([, { value }]) => value !== undefined);
  return {
    ...(Object.fromEntries(fields.map((name) => [name, tool[name]])) as Pick<
      DeviceRecord,
      (typeof fields)[number]
    >),
    toolAlerts: tool.toolAlerts?.map(({ key, date }) => ({ key, date })),
    capabilities: Object.fromEntries(told.map(([name, { value }]) => [name, { value }])),
  };
}

/**
 * The values of a tool's capabilities. `Values` depends on the kind of tool, `BluetoothValues` or `ToolValues`, as both
 * have some names in common.
 */
export const valuesOf = <Values extends object>({
  capabilities,
}: Pick<ReportedTool, "capabilities">): Values =>
  Object.fromEntries(
    Object.entries(capabilities).map(([name, { value }]) => [name, value ?? undefined]),
  ) as Values;

/** The cloud takes no empty lists. */
export const unlessEmpty = <Entry>(list: readonly Entry[] = []) => (list.length > 0 ? list : null);
