import { isBLEAdapterOn } from "../common/selectors";
import type { ConnectivityRootState, ConnectivityState } from "../rootState";
import type { DeviceRecord } from "../tool/record";

type Tools = ConnectivityState["devices"];
type State = ConnectivityRootState;

// Most of these return a new list with each call, and a scan changes its records many times a second. So pages should
// select only the values that they show.

export const devicesState = ({ connectivity }: State): Tools => connectivity.devices;

export const lookupDevice = (id: string, state: State): DeviceRecord | undefined =>
  devicesState(state).find((tool) => tool.id === id);

const isConnecting = ({ _status }: DeviceRecord): boolean => Boolean(_status?.connecting);

/** Connected tools first, those that another phone holds last. */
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

/** The member's Bluetooth tools in range; none while Bluetooth is off. */
export const toolAvailable = (state: State): DeviceRecord[] =>
  isBLEAdapterOn(state) ? myBluetoothTools(state).filter(isNear) : [];

export const toolNotAvailable = (state: State): DeviceRecord[] =>
  myBluetoothTools(state).filter((tool) => !isBLEAdapterOn(state) || !isNear(tool));

/** Lost tools that the member has not been told of yet. None while Bluetooth is off: that explains the loss. */
export const lostTools = (state: State): DeviceRecord[] =>
  isBLEAdapterOn(state) ? devicesState(state).filter(({ _status }) => _status?.isLost) : [];

/** Whether the module has a message to show. Pages hold back their own until it is closed. */
export const hasMessage = (state: State): boolean => {
  const { messageModal, messageModalQ } = state.connectivity.common;
  return Boolean(messageModal) || messageModalQ.length > 0 || lostTools(state).length > 0;
};

const isFree = ({ isEloAwake, isConnectedToMobileClient }: DeviceRecord) =>
  Boolean(isEloAwake) && !isConnectedToMobileClient;

/** New tools that may be added. */
export const scannedDevices = (state: State): DeviceRecord[] =>
  devicesState(state).filter((tool) => !tool.lastSeenDate && isFree(tool));

/** Whether this is one of the member's tools that should connect automatically. */
export const isToAutoConnect = (tool: DeviceRecord): boolean =>
  isFree(tool) &&
  Boolean(tool.lastSeenDate && tool.lastScannedDate) &&
  !tool.connected &&
  !tool.isManuallyDisconnect &&
  !isConnecting(tool);

/** A phone can be connected to five tools at a time. */
export const precheckForConnection = (state: State): boolean =>
  devicesState(state).filter((tool) => tool.connected || isConnecting(tool)).length < 5;

export const hasConnectingDevice = (state: State): boolean =>
  devicesState(state).some(isConnecting);
