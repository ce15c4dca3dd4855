import { useMemo } from "react";
import { shallowEqual } from "react-redux";

import { lookupDevice } from "../../../state/devices/selectors";
import { useModuleSelector } from "../../../state/hooks";
import type { ConnectivityRootState } from "../../../state/rootState";
import type { DeviceRecord } from "../../../state/tool/record";
import { displayToolName, getNumberOfUnreadAlert } from "../../../state/tool/selectors";

const listed = (tool: DeviceRecord) => ({
  id: tool.id,
  name: displayToolName(tool),
  userToolImage: tool.userToolImage,
  image: tool.image,
  thumbImage: tool.thumbImage,
  serialNumber: tool.serialNumber,
  lastSeenDate: tool.lastSeenDate,
  isNfc: tool.isNfc,
  connected: tool.connected,
  connecting: tool._status?.connecting,
  isConnectedToMobileClient: tool.isConnectedToMobileClient,
  coinLow: tool.coinLow,
  powerSource: tool.powerSource,
  batteryLevel: tool.batteryLevel,
  isEloAwake: tool.isEloAwake,
  unread: getNumberOfUnreadAlert(tool),
});

/** What the landing page shows of a tool. */
export type ListedTool = ReturnType<typeof listed>;

/** Of all tools near, each report changes the record of one, and mostly nothing that shows. */
function reader(id: string) {
  let record: DeviceRecord | undefined;
  let shown: ListedTool | undefined;
  return (state: ConnectivityRootState) => {
    const tool = lookupDevice(id, state);
    if (tool === record) return shown;
    record = tool;
    const now = tool && listed(tool);
    if (!shallowEqual(now, shown)) shown = now;
    return shown;
  };
}

/** Is drawn anew only when something that shows has changed. */
export const useListedTool = (id: string): ListedTool | undefined =>
  useModuleSelector(useMemo(() => reader(id), [id]));

/** The order of a list. Each tool in it looks after itself. */
export const useToolIds = (
  select: (state: ConnectivityRootState) => readonly { id: string }[],
): readonly string[] =>
  useModuleSelector((state) => select(state).map(({ id }) => id), shallowEqual);
