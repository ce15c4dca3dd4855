import type { ToolMasterData } from "../../catalogue/toolMasterData";
import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import { action } from "../action";
import type { ModuleAction } from "../rootState";
import type { NfcSettings } from "../tool/capabilities";
import type { NfcToolData } from "../tool/record";

/** The state of the phone's NFC and of the open tap, if there is one. Absent flags are false. */
export interface NfcState {
  checking?: boolean;
  supported?: boolean;
  enabled?: boolean;
  /** A request is open, until it has succeeded or failed. */
  tapping?: boolean;
  /** The open request has found a tag. */
  operating?: boolean;
  isTapModalVisible?: boolean;
  isStatusModalVisible?: boolean;
  _status?: {
    /** The member is choosing the model of a repaired tool. */
    resolvingRepaired?: boolean;
    /** The tool that was read, as each model that it can be. */
    toolSelections?: readonly (NfcToolData & ToolMasterData)[];
  };
}

/** Asks for a tap that reads. */
export interface NfcToolRead {
  type: "nfc/TOOL_READ";
  /** The tag that is expected. Without one any tool will do, and its page opens. */
  uid?: string;
  /** Empty: everything. */
  caps: readonly CapabilityName[];
  successAction?: ModuleAction;
  failureAction?: ModuleAction;
}

interface NfcWriteRequest {
  id: string;
  uid?: string;
  caps: NfcSettings;
  /** Is sent with the `timestamp` of the write. */
  successAction?: ModuleAction;
  failureAction?: ModuleAction;
  /** What the tool will hold afterwards, where that is not what is written. */
  expectedCaps?: NfcSettings;
  /** The capabilities to read before the write, if not those in `caps`. */
  refreshCapsBefore?: readonly CapabilityName[];
}

/** Asks for a tap that writes, and waits for the standby prompt before. */
export interface NfcToolWrite extends NfcWriteRequest {
  type: "nfc/TOOL_WRITE";
}

interface NfcToolWriteChecked extends NfcWriteRequest {
  type: "nfc/NFC_TOOL_WRITE_CHECKED";
}

/** What a tap is for. */
export type TapRequest = NfcToolRead | NfcToolWriteChecked;

export interface NfcTapFailed {
  type: "nfc/TAP_FAILED";
  uid?: string;
  error: unknown;
  /** The request that failed. */
  context: TapRequest;
}

export const nfcActions = {
  nfcStatusCheck: () => action("nfc/STATUS_CHECK"),
  nfcStatusCheckSuccessful: (result: { supported: boolean; enabled: boolean }) =>
    action("nfc/STATUS_CHECK_SUCCESSFUL", { result }),
  nfcStatusCheckFailed: (error: unknown) => action("nfc/STATUS_CHECK_FAILED", { error }),
  displayNFCEnabledModal: () => action("DISPLAY_NFC_ENABLED_MODAL"),

  nfcTapStart: () => action("nfc/TAP_START"),
  nfcTapCancel: () => action("nfc/TAP_CANCEL"),
  /** A tag was found. Only writes name their tool. */
  nfcRequestStart: (id?: string) => action("nfc/REQUEST_START", { id }),
  nfcTapSuccessful: (uid: string) => action("nfc/TAP_SUCCESSFUL", { uid }),

  nfcToolReadSuccessful: (device: NfcToolData) =>
    action("nfc/TOOL_READ_SUCCESSFUL", { device, id: device.id }),

  nfcToolWriteSuccessful: (device: NfcToolData, capabilities: NfcSettings) =>
    action("nfc/TOOL_WRITE_SUCCESSFUL", { device, id: device.id, capabilities }),
  nfcToolWriteFailed: (id: string) => action("nfc/NFC_TOOL_WRITE_FAILED", { id }),

  resolveNfcRepairedDevice: (device: NfcToolData) =>
    action("nfc/REPAIRED_DEVICE_TO_RESOLVE", { device }),
  nfcRepairedDeviceResolved: (tool: NfcToolData) =>
    action("nfc/REPAIRED_DEVICE_RESOLVED", { tool }),
  cancelResolveNfcRepairedDevice: () => action("nfc/REPAIRED_DEVICE_RESOLVE_CANCEL"),
};

export const nfcToolRead = (
  uid?: string,
  caps: readonly CapabilityName[] = [],
  successAction?: ModuleAction,
  failureAction?: ModuleAction,
): NfcToolRead => ({ type: "nfc/TOOL_READ", uid, caps, successAction, failureAction });

export const nfcToolWrite = (
  id: string,
  uid: string | undefined,
  caps: NfcSettings,
  successAction?: ModuleAction,
  failureAction?: ModuleAction,
  expectedCaps?: NfcSettings,
  refreshCapsBefore?: readonly CapabilityName[],
): NfcToolWrite => ({
  type: "nfc/TOOL_WRITE",
  id,
  uid,
  caps,
  successAction,
  failureAction,
  expectedCaps,
  refreshCapsBefore,
});

export const nfcToolWriteChecked = (request: NfcToolWrite): NfcToolWriteChecked => ({
  ...request,
  type: "nfc/NFC_TOOL_WRITE_CHECKED",
});

export const nfcTapFailed = (
  uid: string | undefined,
  error: unknown,
  context: TapRequest,
): NfcTapFailed => ({ type: "nfc/TAP_FAILED", uid, error, context });

/** The actions that report the failure of a request. */
export const failRequest = (request: TapRequest | NfcToolWrite): ModuleAction[] => [
  ...(request.failureAction ? [request.failureAction] : []),
  ...(request.type === "nfc/TOOL_READ" ? [] : [nfcActions.nfcToolWriteFailed(request.id)]),
];

/** These actions contain other actions. Made in `nfcActions`, they would have a type that refers to itself. */
export type NfcRequest = NfcToolRead | NfcToolWrite | NfcToolWriteChecked | NfcTapFailed;
