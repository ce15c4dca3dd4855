import { filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { isToAutoConnect, lookupDevice, precheckForConnection } from "../selectors";

/** Connects a member's tool as soon as it is seen. What fails is tried again when the tool is seen the next time. */
export const autoConnect: Flow = (action$, state$) =>
  action$.pipe(
    ofType("SCAN_DEVICES_FOUND_DEVICE"),
    filter(({ device }) => {
      const tool = lookupDevice(device.id, state$.value);
      return tool !== undefined && isToAutoConnect(tool) && precheckForConnection(state$.value);
    }),
    map(({ device }) => deviceActions.connectDevice(device)(true)),
  );
