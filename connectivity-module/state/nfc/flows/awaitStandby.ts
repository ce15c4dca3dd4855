import { filter, map, merge, mergeAll, mergeMap, of, take } from "rxjs";

import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { failRequest, nfcToolWriteChecked } from "../nfc";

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
      // The prompt also closes when another write to the tool ends, or when the tool is removed. The waiting write then
      // fails, or it would go out when a later prompt is closed.
      const gone$ = state$.pipe(
        filter((state) => !lookupDevice(id, state)?._status?.writingCapabilities),
      );
      // Otherwise somebody else could close the prompt, and change the tool without knowing it.
      const loggedOut$ = action$.pipe(ofType("external/LOGOUT"));
      return merge(
        closed$.pipe(map(() => [nfcToolWriteChecked(write)])),
        merge(gone$, loggedOut$).pipe(map(() => failRequest(write))),
      ).pipe(take(1), mergeAll());
    }),
  );
