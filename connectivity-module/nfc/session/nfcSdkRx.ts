import type { Observable } from "rxjs";

import { outcomeOf } from "../../link/outcomeOf";
import type { NfcManager } from "./nfcManager";
import type { TagSession } from "./tagSession";

/** The NFC reader for flows. Each call begins at once, whoever listens, and its stream gives the one outcome. */
export interface NfcSdkRx {
  checkNFCStatus(): Observable<{ supported: boolean; enabled: boolean }>;
  /** Waits for a tool. `onDiscovered` hears of its tag before the tool is recognised. */
  startRequest(
    alertText?: string,
    onDiscovered?: (tag: { id: string }) => void,
  ): Observable<TagSession>;
  setRequestMessage(message: string): Observable<void>;
  invalidateRequest(message?: string): Observable<void>;
  /** Ends the request that is open, whether it waits or has found its tool. */
  endRequest(): Observable<void>;
}

export const createNfcSdkRx = (manager: NfcManager): NfcSdkRx => ({
  checkNFCStatus: () => outcomeOf(manager.checkAbility()),
  startRequest: (...request) => outcomeOf(manager.startSession(...request)),
  setRequestMessage: (message) => outcomeOf(manager.setSessionMessage(message)),
  invalidateRequest: (message) => outcomeOf(manager.invalidateSession(message)),
  endRequest: () => outcomeOf(manager.endSession()),
});
