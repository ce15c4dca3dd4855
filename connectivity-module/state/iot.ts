import { action } from "./action";
import type { ReportKey } from "./cloud";
import type { DeviceRecord } from "./tool/record";

/** A tool as it was at a full hour. It needs no `accessToken`, which is secret. */
export type ToolSnapshot = Omit<DeviceRecord, "accessToken"> & {
  /** How often the cloud may still refuse it. */
  trySync: number;
};

/** How far the uploads to the tools' cloud have got. */
export interface IotSyncState {
  /** All changes up to then are uploaded or in the history. Milliseconds since 1970. */
  lastSyncDate: number;
  historyDataToSync: Readonly<Record<string, ToolSnapshot>>;
}

/** Tells a snapshot from all others, and finds it again by what the cloud says of its report. */
export const historyKey = ({
  baretoolNumber,
  serialNumber,
  updatedDate,
  recordedDatetime,
}: ReportKey & { updatedDate?: number }): string =>
  `${baretoolNumber || null}-${serialNumber}-${updatedDate || recordedDatetime}`;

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
