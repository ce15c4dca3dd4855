import { filter, map, merge, of, switchMap, take, takeUntil, throttleTime } from "rxjs";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";

/** Connects the tool that the member has tapped, then opens its page. After several taps, only the last page opens. */
export const connectAndOpen: Flow = (action$) =>
  action$.pipe(
    ofType("device/CONNECT_DEVICE_AND_NAVIGATE"),
    throttleTime(500),
    switchMap(({ id, routeName, firstAdd, replaceCurrentRoute }) => {
      const isThisTool = (action: { id: string }) => action.id === id;
      const open$ = action$.pipe(
        ofType("device/CONNECTED_TO_DEVICE"),
        filter(isThisTool),
        take(1),
        map(() => commonActions.navigateToPage(routeName, { id, firstAdd }, replaceCurrentRoute)),
        takeUntil(
          action$.pipe(
            ofType("device/CONNECT_DEVICE_ON_ERROR", "device/DISCONNECT_DEVICE"),
            filter(isThisTool),
          ),
        ),
      );
      return merge(open$, of(deviceActions.connectDevice({ id })()));
    }),
  );
