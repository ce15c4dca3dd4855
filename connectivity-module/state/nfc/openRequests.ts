import { NFCErrorMsg, type NfcSdkRx, PTNfcSDKError } from "../../nfc";
import type { ModuleAction } from "../rootState";
import {
  nfcActions,
  type NfcState,
  nfcTapFailed,
  type NfcToolRead,
  type NfcToolWrite,
  type NfcToolWriteChecked,
  nfcToolWriteChecked,
} from "./nfc";

/** What has asked for a tap and has had no outcome yet. */
export type OpenRequests = readonly (NfcToolRead | NfcToolWrite)[];

export const withoutRead = (requests: OpenRequests): OpenRequests =>
  requests.filter(({ type }) => type !== "nfc/TOOL_READ");

/** When a write ends, all open writes to the same tool count as ended. */
export const withoutWrites = (requests: OpenRequests, { id }: { id: string }): OpenRequests =>
  requests.filter((request) => request.type === "nfc/TOOL_READ" || request.id !== id);

/** The actions that report the failure of a request. */
export const failRequest = (
  request: NfcToolRead | NfcToolWrite | NfcToolWriteChecked,
): ModuleAction[] => [
  ...(request.failureAction ? [request.failureAction] : []),
  ...(request.type === "nfc/TOOL_READ" ? [] : [nfcActions.nfcToolWriteFailed(request.id)]),
];

/** Ends all open requests as if the member had cancelled the tap. */
export function cancelRequests(
  requests: OpenRequests,
  { tapping }: NfcState,
  nfcSdkRx: NfcSdkRx,
): ModuleAction[] {
  if (tapping) nfcSdkRx.endRequest();
  const tapped = tapping && (requests.find(({ type }) => type === "nfc/TOOL_READ") ?? requests[0]);
  return requests.flatMap((request) => {
    const context = request.type === "nfc/TOOL_READ" ? request : nfcToolWriteChecked(request);
    const cancelled = new PTNfcSDKError(NFCErrorMsg.UserCancel);
    return [
      ...(request === tapped ? [nfcTapFailed(request.uid, cancelled, context)] : []),
      ...failRequest(request),
    ];
  });
}
