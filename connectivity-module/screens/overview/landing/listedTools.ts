import { equalExcept } from "#/connectivity-module/state/devices/equalExcept";
import { useModuleSelector } from "#/connectivity-module/state/hooks";
import type { ConnectivityRootState } from "#/connectivity-module/state/rootState";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

/** Scan reports change these all the time, and the list shows none of them. */
export const looksSame = equalExcept("rssi", "lastScannedDate", "updatedDate");

/** The tools to list. The array stays the same until a tool comes, goes or looks different. */
export const useListedTools = (
  select: (state: ConnectivityRootState) => readonly DeviceRecord[],
): readonly DeviceRecord[] =>
  useModuleSelector(
    select,
    (tools, now) =>
      tools.length === now.length && tools.every((tool, at) => looksSame(tool, now[at])),
  );
