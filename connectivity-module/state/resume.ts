import { catchError, defer, EMPTY, ignoreElements, merge, type Observable, of } from "rxjs";

import { commonActions } from "./common/common";
import type { Environment } from "./environment";
import { reducerOf } from "./reducers";
import type { ConnectivityRootState, ModuleAction } from "./rootState";

/** What a restart of the flows repeats: the module's start, and its entry unless the member has left since. */
export interface Begun {
  start?: ModuleAction;
  entry?: ModuleAction;
}

export const remember = reducerOf<Begun>({
  INIT_CONNECTIVITY: (begun, start) => ({ ...begun, start }),
  ENTER_CONNECTIVITY: (begun, entry) => ({ ...begun, entry }),
  LEAVE_CONNECTIVITY: (begun) => ({ ...begun, entry: undefined }),
});

/**
 * Starts the module again after flows that a failure has interrupted. On its start the reducers end all that was under
 * way, since the new flows know nothing of it; here the phone ends its part. The next scan reconnects the tools.
 */
export function resume(
  { connectivity: { devices, nfc } }: ConnectivityRootState,
  { start, entry }: Begun,
  { sdkRx, nfcSdkRx }: Environment,
): Observable<ModuleAction> {
  if (!start) return EMPTY;
  if (nfc.tapping) nfcSdkRx.endRequest();
  const links = devices.filter(({ connected, _status }) => connected || _status?.connecting);
  const closed = links.map(({ id }) =>
    defer(() => sdkRx.disconnect(id)).pipe(
      ignoreElements(),
      catchError(() => EMPTY),
    ),
  );
  return merge(
    of(start, ...(entry ? [entry] : []), commonActions.processModalMessage()),
    ...closed,
  );
}
