import { catchError, concat, defer, delay, filter, map, merge, mergeMap, of } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { generateRandomAccessToken } from "../accessToken";
import { readingActions } from "../readings";
import { getReadableCapabilityNames } from "../selectors";
import { answered } from "./answered";

const {
  deviceCapabilitiesReading,
  deviceCapabilitiesReadSuccessful,
  deviceCapabilitiesReadFailed,
  deviceDataLogsForCapabilitiesReadSuccessful,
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
      return concat(
        of(deviceCapabilitiesReading(autoConnect, operationId)),
        defer(() => sdkRx.readCapabilities(id, names)).pipe(
          map((read) => deviceCapabilitiesReadSuccessful(read, autoConnect, operationId)),
          catchError((error: unknown) => {
            Logger.warn("readDeviceFeatureError", error);
            return concat(
              answered(sdkRx, id, names).pipe(map(deviceDataLogsForCapabilitiesReadSuccessful)),
              of(deviceCapabilitiesReadFailed(error, autoConnect, operationId)),
            );
          }),
        ),
      );
    }),
  );
};
