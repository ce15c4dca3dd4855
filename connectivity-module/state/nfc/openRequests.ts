import { NFCErrorMsg, type NfcSdkRx, PTNfcSDKError } from "../../nfc";
import type { ModuleAction } from "../rootState";
import {
  nfcActions,
  type NfcState,
  nfcTapFailed,
  type NfcToolRead,
  type NfcToolWrite,
  nfcToolWriteChecked,
} from "./nfc";

/** What has asked for a tap and has had no outcome yet. */
export type OpenRequests = readonly (NfcToolRead | NfcToolWrite)[];

export const withoutRead = (requests: OpenRequests): OpenRequests =>
  requests.filter(({ type }) => type !== "nfc/TOOL_READ");

/** Writes of one tool end in their order. */
export function withoutWrite(requests: OpenRequests, { id }: { id: string }): OpenRequests {
  const ended = requests.find((request) => request.type === "nfc/TOOL_WRITE" && request.id === id);
  return requests.filter((request) => request !== ended);
}

/** Ends them as if the member had cancelled the tap. */
export function cancelRequests(
  requests: OpenRequests,
  { tapping }: NfcState,
  nfcSdkRx: NfcSdkRx,
): ModuleAction[] {
  if (tapping) nfcSdkRx.endRequest();
  const tapped = tapping && (requests.find(({ type }) => type === "nfc/TOOL_READ") ?? requests[0]);
  return requests.flatMap((request) => {
    const isRead = request.type === "nfc/TOOL_READ";
    const context = isRead ? request : nfcToolWriteChecked(request);
    const cancelled = new PTNfcSDKError(NFCErrorMsg.UserCancel);
    return [
      ...(request === tapped ? [nfcTapFailed(request.uid, cancelled, context)] : []),
      ...(request.failureAction ? [request.failureAction] : []),
      ...(isRead ? [] : [nfcActions.nfcToolWriteFailed(request.id)]),
    ];
  });
}
