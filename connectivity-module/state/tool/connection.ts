import type { ToolMasterData } from "../../catalogue/toolMasterData";
import type { MessageBanner } from "../../vocabulary/messages";
import type { Operation } from "../../vocabulary/tools";
import { action } from "../action";
import type { PowerToolData } from "./record";

/** `autoConnect`: the app does it by itself, since one of the member's tools has come near. */
export const connectionActions = {
  connectDevice: (autoConnect?: boolean) => action("device/CONNECT_DEVICE", { autoConnect }),
  /** Also opens the tool's page. `adding`: from the list of new tools, whose page it replaces. */
  connectDeviceAndGotoDetail: (adding?: { firstAdd: true; replaceCurrentRoute: true }) =>
    action("device/CONNECT_DEVICE_AND_NAVIGATE", { routeName: "toolDetailsPage", ...adding }),
  connectingToDevice: (autoConnect?: boolean) =>
    action("device/CONNECTING_TO_DEVICE", { autoConnect }),
  connectedToDevice: (device: PowerToolData, autoConnect?: boolean) =>
    action("device/CONNECTED_TO_DEVICE", { device, autoConnect }),
  /** `isConnectedError`: the tool was asked. Otherwise the attempt was refused before. */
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
  autoTurnOnBLEDone: () => action("device/DEVICE_AUTO_TURN_ON_BLE_DONE"),

  resolveRepairedDevice: () => action("REPAIRED_DEVICE_TO_RESOLVE"),
  repairedDeviceResolved: (tool: Partial<ToolMasterData>) =>
    action("REPAIRED_DEVICE_RESOLVED", { tool }),
  cancelResolveRepairedDevice: () => action("REPAIRED_DEVICE_RESOLVE_CANCEL"),
};
