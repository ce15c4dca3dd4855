import { catchError, defer, filter, map, mergeMap, of } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";

/** The flows of a removed tool have ended, so its connection has to be closed here. */
export const disconnectRemoved: Flow = (action$, _state$, { sdkRx }) =>
  action$.pipe(
    ofType("REMOVE_DEVICE"),
    // Also while the tool is still connecting: that connection would otherwise stay open unnoticed.
    filter(({ device }) => Boolean(device.connected || device._status?.connecting)),
    mergeMap(({ device }) =>
      defer(() => sdkRx.disconnect(device.id)).pipe(
        catchError(() => of(undefined)),
        map(() => deviceActions.disconnectedFromDevice(device)()),
      ),
    ),
  );
