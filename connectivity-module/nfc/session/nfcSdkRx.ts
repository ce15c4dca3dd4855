import type { Observable } from "rxjs";

import { outcomeOf } from "../../link/outcomeOf";
import type { NfcManager } from "./nfcManager";
import type { TagSession } from "./tagSession";

/** The NFC reader for flows. Each call starts at once, even without a subscriber, and its stream emits one result. */
export interface NfcSdkRx {
  checkNFCStatus(): Observable<{ supported: boolean; enabled: boolean }>;
  /** Waits for a tool. Calls `onDiscovered` with the tag's id before the tool is recognised. */
  startRequest(
    alertText?: string,
    onDiscovered?: (tag: { id: string }) => void,
  ): Observable<TagSession>;
  setRequestMessage(message: string): Observable<void>;
  invalidateRequest(message?: string): Observable<void>;
  /** Ends the open request, whether it still waits for a tool or has found one. */
  endRequest(): Observable<void>;
}

export const createNfcSdkRx = (manager: NfcManager): NfcSdkRx => ({
  checkNFCStatus: () => outcomeOf(manager.checkAbility()),
  startRequest: (...request) => outcomeOf(manager.startSession(...request)),
  setRequestMessage: (message) => outcomeOf(manager.setSessionMessage(message)),
  invalidateRequest: (message) => outcomeOf(manager.invalidateSession(message)),
  endRequest: () => outcomeOf(manager.endSession()),
});
