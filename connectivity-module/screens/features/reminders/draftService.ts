import { getConfig } from "#/connectivity-module/host/config";
import { AppType } from "#/connectivity-module/host/host";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import type { DraftedService } from "#/connectivity-module/state/tool/service";

const perMinute = 600;

/** The maintenance that has just been confirmed, as far as the phone knows it. `trloUserId`: who has done it. */
export function draftService(
  { capabilities, serviceRecords = [] }: DeviceRecord,
  trloUserId?: string,
): DraftedService {
  const { TOOL_MAINTENANCE_TOTAL_DONE: counted, MOTOR_CURRENT_HISTOGRAM: runtimes } = capabilities;
  const recorded = Math.max(0, ...serviceRecords.map(({ maintenanceIndex }) => maintenanceIndex));
  // The first two bins are the motor turning without work.
  const worked = runtimes?.value?.slice(2).reduce<number>((sum, bin) => sum + (bin ?? 0), 0);
  return {
    maintenanceIndex: (counted?.value ?? recorded) + 1,
    ...(worked !== undefined && { toolUsageCounter: Math.floor(worked / perMinute) }),
    maintenanceDatetime: Date.now(),
    ...(getConfig().appType === AppType.SELLER_APP && { trloUserId, serviceCrew: {} }),
  };
}
