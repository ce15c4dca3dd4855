import { isBLEAdapterOn } from "../common/selectors";
import type { ConnectivityRootState, ConnectivityState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Tools = ConnectivityState["devices"];
type State = ConnectivityRootState;

// Each call makes a new list, and a scan changes its records many times a second. Pages read what they show of it.

export const devicesState = ({ connectivity }: State): Tools => connectivity.devices;

export const lookupDevice = (id: string, state: State): DeviceRecord | undefined =>
  devicesState(state).find((tool) => tool.id === id);

const isConnecting = ({ _status }: DeviceRecord): boolean => Boolean(_status?.connecting);

/** First those that are connected, last those that another phone holds. */
function groupByConnected(tools: Tools): DeviceRecord[] {
  const rank = ({ connected, isConnectedToMobileClient }: DeviceRecord) =>
    connected ? 0 : isConnectedToMobileClient ? 2 : 1;
  return [...tools].sort((one, other) => rank(one) - rank(other));
}

/** The member's own tools; within each group the one that was used last comes first. */
export const myDevices = (state: State): DeviceRecord[] =>
  groupByConnected(
    devicesState(state)
      .filter(({ lastSeenDate }) => lastSeenDate)
      .sort((one, other) => (other.lastSeenDate ?? 0) - (one.lastSeenDate ?? 0)),
  );

export const myNFCDevice = (state: State): DeviceRecord[] =>
  myDevices(state).filter(({ isNfc }) => isNfc);

const myBluetoothTools = (state: State) => myDevices(state).filter(({ isNfc }) => !isNfc);

const isNear = ({ connected, lastScannedDate }: DeviceRecord) =>
  Boolean(connected || lastScannedDate);

/** Without Bluetooth none of them is. */
export const toolAvailable = (state: State): DeviceRecord[] =>
  isBLEAdapterOn(state) ? myBluetoothTools(state).filter(isNear) : [];

export const toolNotAvailable = (state: State): DeviceRecord[] =>
  myBluetoothTools(state).filter((tool) => !isBLEAdapterOn(state) || !isNear(tool));

/** Of which the member has still to be told. Without Bluetooth they know why. */
export const lostTools = (state: State): DeviceRecord[] =>
  isBLEAdapterOn(state) ? devicesState(state).filter(({ _status }) => _status?.isLost) : [];

/** The module's own messages come before what a page has to tell. */
export const hasMessage = (state: State): boolean => {
  const { messageModal, messageModalQ } = state.connectivity.common;
  return Boolean(messageModal) || messageModalQ.length > 0 || lostTools(state).length > 0;
};

const isFree = ({ isEloAwake, isConnectedToMobileClient }: DeviceRecord) =>
  Boolean(isEloAwake) && !isConnectedToMobileClient;

/** New tools that may be added. */
export const scannedDevices = (state: State): DeviceRecord[] =>
  devicesState(state).filter((tool) => !tool.lastSeenDate && isFree(tool));

/** One of the member's tools, to connect without being asked. */
export const isToAutoConnect = (tool: DeviceRecord): boolean =>
  isFree(tool) &&
  Boolean(tool.lastSeenDate && tool.lastScannedDate) &&
  !tool.connected &&
  !tool.isManuallyDisconnect &&
  !isConnecting(tool);

/** A phone holds five tools at a time. */
export const precheckForConnection = (state: State): boolean =>
  devicesState(state).filter((tool) => tool.connected || isConnecting(tool)).length < 5;

export const hasConnectingDevice = (state: State): boolean =>
  devicesState(state).some(isConnecting);
