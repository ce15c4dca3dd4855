import { catchError, filter, map, mergeMap, of } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { nfcActions } from "../nfc";

/** Checks whether the phone's NFC is on, whenever the member may have switched it or is about to need it. */
export const checkStatus: Flow = (action$, _state$, { nfcSdkRx }) =>
  action$.pipe(
    ofType("nfc/STATUS_CHECK", "nfc/TAP_START", "DISPLAY_NFC_ENABLED_MODAL", "UPDATE_APP_STATE"),
    filter((action) => action.type !== "UPDATE_APP_STATE" || action.state === "active"),
    mergeMap(() =>
      nfcSdkRx.checkNFCStatus().pipe(
        map(nfcActions.nfcStatusCheckSuccessful),
        catchError((error: unknown) => of(nfcActions.nfcStatusCheckFailed(error))),
      ),
    ),
  );
