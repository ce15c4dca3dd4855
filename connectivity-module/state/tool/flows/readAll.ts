import { catchError, concat, defer, delay, map, merge, mergeMap, of } from "rxjs";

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

/** Reads all that a tool can tell, once it is connected and after each reset of its settings. */
export const readAll: ToolFlow = (action$, tool$, { sdkRx }) => {
  const unasked = map(() => ({ autoConnect: undefined }));
  return merge(
    action$.pipe(ofType("device/CONNECTED_TO_DEVICE")),
    action$.pipe(ofType("device/RESET_FACTORY_SUCCESSFUL"), delay(2000), unasked),
    action$.pipe(ofType("device/USER_HMI_RESET_FACTORY"), delay(1000), unasked),
  ).pipe(
    mergeMap(({ autoConnect }) => {
      const { id, capabilities } = tool$.value;
      const operationId = generateRandomAccessToken();
      return concat(
        of(deviceCapabilitiesReading(autoConnect, operationId)),
        defer(() => sdkRx.readCapabilities(id, getReadableCapabilityNames(capabilities))).pipe(
          map((read) => deviceCapabilitiesReadSuccessful(read, autoConnect, operationId)),
          catchError((error: unknown) => {
            Logger.warn("readDeviceFeatureError", error);
            return concat(
              answered(sdkRx, id).pipe(map(deviceDataLogsForCapabilitiesReadSuccessful)),
              of(deviceCapabilitiesReadFailed(error, autoConnect, operationId)),
            );
          }),
        ),
      );
    }),
  );
};
