import { filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { isToAutoConnect, lookupDevice, precheckForConnection } from "../selectors";

/** Connects the member's tools as soon as a scan finds them. The next report of a tool retries a failed connection. */
export const autoConnect: Flow = (action$, state$) =>
  action$.pipe(
    ofType("SCAN_DEVICES_FOUND_DEVICE"),
    filter(({ device }) => {
      const tool = lookupDevice(device.id, state$.value);
      return tool !== undefined && isToAutoConnect(tool) && precheckForConnection(state$.value);
    }),
    map(({ device }) => deviceActions.connectDevice(device)(true)),
  );
