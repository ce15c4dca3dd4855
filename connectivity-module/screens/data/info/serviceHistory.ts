import { formatDate } from "#/connectivity-module/host/dates";
import { padZero } from "#/connectivity-module/host/numbers";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { countIn } from "../usage/logs";

export interface ServiceRow {
  index: string;
  date?: string;
  /** The tool's usage counter at the service, which the history shows as seconds. */
  runtime?: number;
  /** A crew of the maker has done it. */
  isByCrew?: boolean;
}

/**
 * An NFC tool has no counter of its services, so their records are counted. Undefined until a Bluetooth tool's counter
 * has been read.
 */
export const countServices = ({ isNfc, serviceRecords, capabilities }: DeviceRecord) =>
  isNfc ? (serviceRecords?.length ?? 0) : countIn(capabilities, "TOOL_MAINTENANCE_TOTAL_DONE");

const recordOf = ({ serviceRecords }: DeviceRecord, index: number) =>
  serviceRecords?.find(({ maintenanceIndex }) => maintenanceIndex === index);

export const lastServiceDate = (tool: DeviceRecord): string | undefined =>
  formatDate(recordOf(tool, countServices(tool) ?? 0)?.maintenanceDatetime);

/** The newest first. A service without a record still gets a row. */
export function historyOf(tool: DeviceRecord): ServiceRow[] {
  if (!tool.serviceRecords) return [];
  const count = countServices(tool) ?? 0;
  return Array.from({ length: count }, (_none, at) => {
    const record = recordOf(tool, count - at);
    return {
      index: padZero(count - at),
      date: formatDate(record?.maintenanceDatetime),
      runtime: record?.toolUsageCounter,
      isByCrew: Boolean(record?.serviceCrew),
    };
  });
}

/** Shown blurred to visitors in place of the real history, which only members see. */
export const sampleHistory: readonly ServiceRow[] = [
  { index: "04", runtime: 18_035, date: "22/04/2022" },
  { index: "03", runtime: 15_023, date: "15/03/2022" },
  { index: "02", runtime: 12_013, date: "20/02/2022" },
  { index: "01", runtime: 7205, date: "14/01/2022" },
];
