import { shallowEqual } from "react-redux";

import { isBLEAdapterOn } from "../../../state/common/selectors";
import { lookupDevice } from "../../../state/devices/selectors";
import { useModuleSelector } from "../../../state/hooks";
import type { ConnectivityRootState } from "../../../state/rootState";
import { displayToolName, getNumberOfUnreadAlert } from "../../../state/tool/selectors";

function listed(id: string, state: ConnectivityRootState) {
  const tool = lookupDevice(id, state);
  if (!tool) return undefined;
  const { userToolImage, image, thumbImage, serialNumber, lastSeenDate, isNfc } = tool;
  const { connected, isConnectedToMobileClient, coinLow, powerSource, batteryLevel } = tool;
  return {
    id,
    name: displayToolName(tool),
    userToolImage,
    image,
    thumbImage,
    serialNumber,
    lastSeenDate,
    isNfc,
    connected,
    isConnectedToMobileClient,
    isConnecting: tool._status?.connecting,
    isNear: isBLEAdapterOn(state) && Boolean(tool.lastScannedDate),
    coinLow,
    powerSource,
    batteryLevel,
    isEloAwake: tool.isEloAwake,
    unread: getNumberOfUnreadAlert(tool),
  };
}

/** What the landing page shows of a tool. */
export type ListedTool = NonNullable<ReturnType<typeof listed>>;

/** Each report changes a tool's record, many times in a second. What shows is drawn anew only when it has changed. */
export const useListedTool = (id: string): ListedTool | undefined =>
  useModuleSelector((state) => listed(id, state), shallowEqual);

/** The order of a list. Each tool in it looks after itself. */
export const useToolIds = (
  select: (state: ConnectivityRootState) => readonly { id: string }[],
): readonly string[] =>
  useModuleSelector((state) => select(state).map(({ id }) => id), shallowEqual);
