import { catchError, defer, filter, map, mergeMap, of } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";

/** A removed tool has left the list, and its own flows with it. */
export const disconnectRemoved: Flow = (action$, _state$, { sdkRx }) =>
  action$.pipe(
    ofType("REMOVE_DEVICE"),
    // A connection that is still being made would stand, and nobody know of it.
    filter(({ device }) => Boolean(device.connected || device._status?.connecting)),
    mergeMap(({ device }) =>
      defer(() => sdkRx.disconnect(device.id)).pipe(
        catchError(() => of(undefined)),
        map(() => deviceActions.disconnectedFromDevice(device)()),
      ),
    ),
  );
