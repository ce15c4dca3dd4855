import { filter, map, merge, mergeAll, mergeMap, of, take } from "rxjs";

import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { nfcToolWriteChecked } from "../nfc";
import { failRequest } from "../openRequests";

/** Holds a write back until the member has closed the prompt to put its tool into standby. */
export const awaitStandby: Flow = (action$, state$) =>
  action$.pipe(
    ofType("nfc/TOOL_WRITE"),
    mergeMap((write) => {
      const { id } = write;
      if (lookupDevice(id, state$.value)?.donotShowToolStandbyModal)
        return of(nfcToolWriteChecked(write));
      const closed$ = action$.pipe(
        ofType("tool/NFC_TOOL_CLOSE_STANDBY_MODAL"),
        filter((closed) => closed.id === id),
      );
      // The end of another write takes the prompt away, and so does the tool's removal. What has waited behind it must
      // not go out with a later one.
      const gone$ = state$.pipe(
        filter((state) => !lookupDevice(id, state)?._status?.writingCapabilities),
      );
      return merge(
        closed$.pipe(map(() => [nfcToolWriteChecked(write)])),
        gone$.pipe(map(() => failRequest(write))),
      ).pipe(take(1), mergeAll());
    }),
  );
