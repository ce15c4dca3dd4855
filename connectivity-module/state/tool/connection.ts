import type { ToolMasterData } from "../../catalogue/toolMasterData";
import type { MessageBanner } from "../../vocabulary/messages";
import type { Operation } from "../../vocabulary/tools";
import { action } from "../action";
import { reducerOf } from "../reducers";
import { generateRandomAccessToken } from "./accessToken";
import type { Capabilities } from "./capabilities";
import { withoutLink, withReported, withStatus } from "./changes";
import type { DeviceRecord, PowerToolData } from "./record";

/** `autoConnect`: the app connects by itself, because one of the member's tools has come into range. */
export const connectionActions = {
  connectDevice: (autoConnect?: boolean) => action("device/CONNECT_DEVICE", { autoConnect }),
  /** Also opens the tool's page. `adding`: the member adds a new tool, and its page replaces the list of new tools. */
  connectDeviceAndGotoDetail: (adding?: { firstAdd: true; replaceCurrentRoute: true }) =>
    action("device/CONNECT_DEVICE_AND_NAVIGATE", {
      routeName: "toolDetailsPage" as const,
      ...adding,
    }),
  connectingToDevice: (autoConnect?: boolean) =>
    action("device/CONNECTING_TO_DEVICE", { autoConnect }),
  connectedToDevice: (device: PowerToolData, autoConnect?: boolean) =>
    action("device/CONNECTED_TO_DEVICE", { device, autoConnect }),
  /** `isConnectedError`: the app tried to connect and failed. Otherwise a check before that refused the attempt. */
  connectDeviceOnError: (error: unknown, isConnectedError: boolean, autoConnect?: boolean) =>
    action("device/CONNECT_DEVICE_ON_ERROR", {
      error: { error, errorCode: "ERROR_DEVICE_CONNECT" as const },
      isConnectedError,
      autoConnect,
    }),
  clearDeviceError: () => action("device/DEVICE_CLEAR_ERROR"),
  disconnectDevice: (operationType: Operation, messageBanner?: MessageBanner) =>
    action("device/DISCONNECT_DEVICE", { operationType, messageBanner }),
  disconnectedFromDevice: (operationType: Operation = "MANUAL") =>
    action("device/DISCONNECTED_FROM_DEVICE", { operationType }),
  linkLost: () => action("device/LINK_LOST"),
  autoTurnOnBLEDone: () => action("device/DEVICE_AUTO_TURN_ON_BLE_DONE"),

  resolveRepairedDevice: () => action("REPAIRED_DEVICE_TO_RESOLVE"),
  repairedDeviceResolved: (tool: Partial<ToolMasterData>) =>
    action("REPAIRED_DEVICE_RESOLVED", { tool }),
  cancelResolveRepairedDevice: () => action("REPAIRED_DEVICE_RESOLVE_CANCEL"),
};

/** The capabilities that the tool reports now. One that comes without a value keeps its last known value. */
const connectedCapabilities = (now: Capabilities, before: Capabilities) =>
  Object.fromEntries(
    Object.entries(now).map(([name, capability]) => [
      name,
      { ...capability, value: capability.value ?? before[capability.name]?.value },
    ]),
  ) as Capabilities;

export const connectionReducer = reducerOf<DeviceRecord>({
  "device/CONNECT_DEVICE_AND_NAVIGATE": (tool, { firstAdd = false }) => ({
    ...tool,
    _autoTurnOnBLE: firstAdd,
  }),
  "device/DEVICE_AUTO_TURN_ON_BLE_DONE": (tool) => ({ ...tool, _autoTurnOnBLE: undefined }),

  "device/CONNECT_DEVICE": (tool) => withStatus(tool, { prepareForConnection: true }),
  "device/PASSED_PRE_CHECK_FOR_CONNECTION": (tool) =>
    // If the tool is connected already, there may be no further action that would reset `connecting`.
    withStatus(tool, { connecting: !tool.connected, prepareForConnection: false }),
  "device/CONNECTED_TO_DEVICE": (tool, { device }) => ({
    ...withReported(withStatus(tool, { connecting: false, isLost: undefined }), device),
    capabilities: connectedCapabilities(device.capabilities, tool.capabilities),
    lastSeenDate: Date.now(),
    connected: true,
    accessToken: tool.accessToken ?? generateRandomAccessToken(),
    isManuallyDisconnect: false,
    numberOfConnectionError: 0,
  }),
  "device/CONNECT_DEVICE_ON_ERROR": (tool, { error, isConnectedError, autoConnect }) => ({
    ...withStatus(tool, {
      connecting: false,
      resolvingRepaired: false,
      prepareForConnection: false,
      error,
    }),
    connected: false,
    numberOfConnectionError:
      isConnectedError && !autoConnect ? (tool.numberOfConnectionError ?? 0) + 1 : 0,
  }),
  "device/DEVICE_CLEAR_ERROR": (tool) => withStatus(tool, { error: null }),
  "device/DISCONNECT_DEVICE": (tool, { operationType }) => ({
    ...withStatus(tool, { disconnecting: true }),
    isManuallyDisconnect: operationType === "MANUAL",
  }),
  "device/DISCONNECTED_FROM_DEVICE": withoutLink,
  "device/LINK_LOST": (tool) => withStatus(tool, { isLost: true }),

  REPAIRED_DEVICE_TO_RESOLVE: (tool) => withStatus(tool, { resolvingRepaired: true }),
  REPAIRED_DEVICE_RESOLVED: (tool, { tool: chosen }) => ({
    ...withStatus(tool, { resolvingRepaired: false }),
    ...chosen,
  }),
  REPAIRED_DEVICE_RESOLVE_CANCEL: (tool) =>
    withStatus(tool, { resolvingRepaired: false, connecting: false }),
});
