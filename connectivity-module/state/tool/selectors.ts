import { toolWith } from "../../catalogue/products";
import type { CapabilityMeta } from "../../catalogue/settingChoices";
import { getConfig } from "../../host/config";
import { dateComparator } from "../../host/dates";
import { AppType } from "../../host/host";
import type { CapabilityName } from "../../vocabulary/capabilities";
import { transformUUID } from "../nfc/transformUUID";
import type { ReportedTool } from "../reports/reportedTool";
import type { AnyCapabilityName, Capabilities, CapabilityValues } from "./capabilities";
import type { DeviceRecord } from "./record";

// What pages and flows read of one tool.

export interface CapabilityData<Name extends AnyCapabilityName> {
  /** Absent until it was read. */
  data: CapabilityValues[Name];
  /** What the settings page offers. */
  meta?: CapabilityMeta;
}

/** `undefined` if the tool lacks the capability. During a write, `data` is the value being written. */
export function selectCapabilityData<Name extends AnyCapabilityName>(
  { capabilities, capabilityMetaData, _status }: DeviceRecord,
  name: Name,
): CapabilityData<Name> | undefined {
  const capability = capabilities[name];
  if (!capability) return undefined;
  const draft = _status?.writingCapabilities ? _status.writingDraft?.capabilities[name] : undefined;
  return {
    // The saved state is JSON, which turns NaN into null.
    data: draft ?? (capability.value as CapabilityValues[Name]) ?? undefined,
    meta: capabilityMetaData?.[name as CapabilityName],
  };
}

/** What the tool is set to, or what it is being set to. */
export const valueOf = <Name extends AnyCapabilityName>(tool: DeviceRecord, name: Name) =>
  selectCapabilityData(tool, name)?.data;

/** The cloud identifies a tool by this UUID and its `ptId`. `undefined` until the UUID was read. */
export const selectToolUuid = ({
  isNfc,
  capabilities,
}: Pick<ReportedTool, "isNfc" | "capabilities">): string | undefined =>
  (isNfc ? transformUUID(capabilities.UUID?.value) : capabilities.TOOL_IDENTITY_UUID?.value) ||
  undefined;

/** For Bluetooth tools. `among`: limits the result to these names. */
export const getReadableCapabilityNames = (
  capabilities: Capabilities,
  among?: readonly CapabilityName[],
): CapabilityName[] =>
  Object.values(capabilities)
    .filter(({ readable }) => readable)
    .map(({ name }) => name as CapabilityName)
    .filter((name) => !among || among.includes(name));

/** A tool with Bluetooth takes settings only while it is connected, one with NFC whenever it is tapped. */
export const canBeSet = ({ isNfc, connected }: DeviceRecord): boolean =>
  Boolean(isNfc || connected);

/** Whether this phone may change the tool's settings and run resets. */
export const isAuthorizedDevice = ({ toolPermission }: DeviceRecord): boolean =>
  toolPermission === "LOW";

export const authorizeUIVisible = (tool: DeviceRecord): boolean =>
  !isAuthorizedDevice(tool) && Boolean(tool.connected) && !tool._status?.validatingAuth;

export const getNumberOfConnectError = ({ numberOfConnectionError = 0 }: DeviceRecord): number =>
  numberOfConnectionError;

export const displayToolName = ({ userToolName, toolName }: DeviceRecord): string =>
  userToolName || toolName;

export const filterForValid = <Alert extends { deleted: boolean }>(
  alerts: readonly Alert[] = [],
): Alert[] => alerts.filter(({ deleted }) => !deleted);

export const getNumberOfUnreadAlert = ({ toolAlerts = [] }: DeviceRecord): number =>
  toolAlerts.filter(({ read }) => !read).length;

// Whether a notice shows. The member can dismiss most of them for a while.

/** With the hour that the day has more when summer time ends. */
const longestDayMs = 25 * 3_600_000;

/** `mark` is the end of the day of a dismissal. One that is further ahead is from a clock that was set back since. */
const isPast = (mark = 0): boolean => {
  const restMs = mark - Date.now();
  return restMs < 0 || restMs > longestDayMs;
};

export const isCoinLowShow = (tool: DeviceRecord): boolean =>
  Boolean(tool.connected && tool.coinLow) &&
  (!tool.coinLowShowNextMonth ||
    tool.coinLowShowNextMonth > Date.now() ||
    dateComparator(Date.now(), tool.coinLowShowNextMonth, 30, "days") >= 0) &&
  isPast(tool.coinLowShowNextDay);

export const isServiceAlmostDue = (tool: DeviceRecord): boolean =>
  Boolean(tool.isServiceAlmostDue) && isPast(tool.serviceAlmostDueShowNextDay);

export const isServiceRequired = (tool: DeviceRecord): boolean =>
  Boolean(tool.isServiceRequired) && isPast(tool.serviceRequiredShowNextDay);

export const isJawsCheckDueShow = (tool: DeviceRecord): boolean =>
  Boolean(tool.isJawsCheckDueShow) && isPast(tool.jawsCheckDueShowNextDay);

export const isCycleDurationShow = (tool: DeviceRecord): boolean =>
  Boolean(tool.isCycleDurationShow) && !tool.cycleDurationShowNextTime;

export const isELVReminderDueShow = (tool: DeviceRecord): boolean =>
  Boolean(tool.isELVReminderDueShow);

// Maintenance.

export const isMergingServiceRecords = ({ _status }: DeviceRecord): boolean =>
  Boolean(_status?.mergingServiceRecords);

export const isShowDisclaimer = (tool: DeviceRecord): boolean =>
  Boolean(tool.isShowDisclaimer) && !isMergingServiceRecords(tool);

/**
 * How many hours the motor has to run before owners may set the maintenance reminder. `undefined` once it has run that
 * long, and always in the service crews' app.
 */
export function hoursBeforeMaintenance(tool: DeviceRecord): number | undefined {
  if (getConfig().appType === AppType.SELLER_APP) return undefined;
  const hours = toolWith(tool.eloNumber)?.maintenance?.afterHours ?? 100;
  /** In tenths of a second. */
  const { value: runtime = 0 } = tool.capabilities.MOTOR_TOTAL_RUNTIME ?? {};
  return runtime < hours * 36_000 ? hours : undefined;
}

export const isMaintenanceEnabled = (tool: DeviceRecord): boolean =>
  Boolean(tool.connected) && !tool._status?.checking && hoursBeforeMaintenance(tool) === undefined;
