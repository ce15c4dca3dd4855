import { catchError, map, merge, of, switchMap, takeUntil, throttle, timer } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { connectionActions } from "../connection";

const { connectingToDevice, connectedToDevice, connectDeviceOnError, disconnectedFromDevice } =
  connectionActions;

const quickMs = 500;

/** Connects a tool and reports when the link is lost, until the member disconnects it. */
export const connect: ToolFlow = (action$, tool$, { sdkRx }) => {
  const ended$ = action$.pipe(
    ofType(
      "device/CONNECT_DEVICE_ON_ERROR",
      "device/DISCONNECT_DEVICE",
      "device/DISCONNECTED_FROM_DEVICE",
    ),
  );
  return action$.pipe(
    ofType("device/PASSED_PRE_CHECK_FOR_CONNECTION"),
    // Two requests in quick succession make one attempt, unless the first attempt has ended in between.
    throttle(() => merge(timer(quickMs), ended$)),
    switchMap(({ autoConnect }) => {
      const [connected$, lost$] = sdkRx.connect(tool$.value.id);
      return merge(
        of(connectingToDevice(autoConnect)),
        connected$.pipe(
          map((device) => connectedToDevice(device, autoConnect)),
          catchError((error: unknown) => of(connectDeviceOnError(error, true, autoConnect))),
        ),
        lost$.pipe(map(() => disconnectedFromDevice("AUTO"))),
      ).pipe(takeUntil(action$.pipe(ofType("device/DISCONNECT_DEVICE"))));
    }),
  );
};
