import { action } from "../action";
import type { ReportKey } from "../cloud";
import { pickReported, type ReportedTool } from "../reports/reportedTool";
import type { DeviceRecord } from "../tool/record";
import { triesOfNew } from "../uploads";

/** A tool as it was at a full hour: what its report needs, and what the help page shows besides. */
export type ToolSnapshot = ReportedTool &
  Pick<DeviceRecord, "id" | "codeName" | "lastScannedDate"> & {
    /** How often the cloud may still refuse it. */
    readonly trySync: number;
  };

export const snapshotOf = (tool: DeviceRecord, trySync = triesOfNew): ToolSnapshot => ({
  ...pickReported(tool),
  id: tool.id,
  codeName: tool.codeName,
  lastScannedDate: tool.lastScannedDate,
  trySync,
});

/** How far the uploads to the tools' cloud have got. */
export interface IotSyncState {
  /** All changes up to then are uploaded or in the history. Milliseconds since 1970. */
  readonly lastSyncDate: number;
  readonly historyDataToSync: Readonly<Record<string, ToolSnapshot>>;
}

/** The key of a snapshot in the history. The cloud's answer to a report gives the same key. */
export const historyKey = ({
  baretoolNumber,
  serialNumber,
  updatedDate,
  recordedDatetime,
}: ReportKey & { updatedDate?: number }): string =>
  `${baretoolNumber || null}-${serialNumber ?? undefined}-${updatedDate || recordedDatetime}`;

export const iotActions = {
  deviceAuditDataUpdated: (id: string, timestamp: number) =>
    action("DEVICE_AUTDIT_DATA_UPDATED", { id, timestamp }),
  syncSuccessful: (timestamp: number) => action("IOT_SYNC_SUCCESSFUL", { timestamp }),
  backupHistoryData: (timestamp: number, value: readonly DeviceRecord[]) =>
    action("BACKUP_HISTORY_DATA", { timestamp, value }),
  syncHistorySuccessful: (history: readonly ReportKey[]) =>
    action("IOT_SYNC_HISTORY_SUCCESSFUL", { history }),
  syncHistoryFailed: (history: readonly ReportKey[]) =>
    action("IOT_SYNC_HISTORY_FAILED", { history }),
};
