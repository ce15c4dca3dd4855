import {
  catchError,
  concat,
  connect,
  delay,
  filter,
  map,
  merge,
  mergeMap,
  of,
  takeUntil,
  timer,
} from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { generateRandomAccessToken } from "../accessToken";
import { readingActions } from "../readings";
import { getReadableCapabilityNames } from "../selectors";
import { beginRead } from "./answered";
import { longestReadingMs } from "./showLoading";

const {
  deviceCapabilitiesReading,
  deviceCapabilitiesReadSuccessful,
  deviceCapabilitiesReadFailed,
} = readingActions;

/** Reads all values of a tool when it connects and after each factory reset, even one that has failed. */
export const readAll: ToolFlow = (action$, tool$, { sdkRx }) => {
  const unasked = map(() => ({ autoConnect: undefined }));
  return merge(
    action$.pipe(ofType("device/CONNECTED_TO_DEVICE")),
    action$.pipe(ofType("device/RESET_FACTORY_SUCCESSFUL"), delay(2000), unasked),
    action$.pipe(ofType("device/USER_HMI_RESET_FACTORY"), delay(1000), unasked),
    action$.pipe(
      ofType("device/DEVICE_CAPABILITIES_READ_BACK"),
      filter(({ names }) => !names && Boolean(tool$.value.connected)),
      unasked,
    ),
  ).pipe(
    mergeMap(({ autoConnect }) => {
      const { id, capabilities } = tool$.value;
      const names = getReadableCapabilityNames(capabilities);
      const operationId = generateRandomAccessToken();
      const { read$, soFar$ } = beginRead(sdkRx, id, names);
      const outcome$ = read$.pipe(
        map((read) => deviceCapabilitiesReadSuccessful(read, autoConnect, operationId)),
        catchError((error: unknown) => {
          Logger.warn("readDeviceFeatureError", error);
          return concat(soFar$, of(deviceCapabilitiesReadFailed(error, autoConnect, operationId)));
        }),
      );
      // The loading message is gone by then, and the page may still show values of an earlier connection.
      const uncovered$ = timer(longestReadingMs).pipe(mergeMap(() => soFar$));
      return concat(
        of(deviceCapabilitiesReading(autoConnect, operationId)),
        outcome$.pipe(connect((end$) => merge(end$, uncovered$.pipe(takeUntil(end$))))),
      );
    }),
  );
};
