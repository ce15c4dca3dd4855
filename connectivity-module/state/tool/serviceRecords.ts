import type { ServiceRecord } from "../cloud";
import type { Capabilities } from "./capabilities";

type Records = readonly ServiceRecord[];

/** The tool's usage counter at each service. The tool stores no dates. */
export const formatToolServiceRecords = ({
  TOOL_MAINTENANCE_HISTOGRAM: counters,
}: Capabilities): ServiceRecord[] | undefined =>
  counters?.value
    ?.filter((toolUsageCounter) => toolUsageCounter !== 0)
    .flatMap((toolUsageCounter, at) =>
      toolUsageCounter === null ? [] : { maintenanceIndex: at + 1, toolUsageCounter },
    );

function mergeRecord(newer: ServiceRecord, older: Records): ServiceRecord {
  const known = older.find(
    ({ maintenanceIndex, maintenanceDatetime }) =>
      maintenanceDatetime && maintenanceIndex === newer.maintenanceIndex,
  );
  // A record that this phone still has to upload keeps its own date.
  if (newer.maintenanceDatetime && !known?.trloUserId) return newer;
  return { ...known, ...newer, maintenanceDatetime: known?.maintenanceDatetime };
}

/** One record for each service, the first service first. The newer source wins, but a known date is never lost. */
export function mergeServiceRecords(older?: Records, newer?: Records): Records | undefined {
  if (!older?.length) return newer;
  if (!newer?.length) return older;
  const byIndex = new Map<number, ServiceRecord>();
  for (const record of [...newer.map((one) => mergeRecord(one, older)), ...older])
    if (!byIndex.has(record.maintenanceIndex)) byIndex.set(record.maintenanceIndex, record);
  return [...byIndex.values()].sort((one, other) => one.maintenanceIndex - other.maintenanceIndex);
}
