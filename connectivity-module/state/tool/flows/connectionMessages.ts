import { EMPTY, filter, map, merge, mergeMap, of, switchMap, timer, withLatestFrom } from "rxjs";

import { isSwitchedOn } from "#/connectivity-module/vocabulary/tools";

import { commonActions } from "../../common/common";
import { RequestDropped } from "../../devices/flows/carryOut";
import { ofType } from "../../operators/ofType";
import { bufferedDebounceTime } from "../../operators/timing";
import type { ToolFlow } from "../../rootState";
import { connectionActions } from "../connection";
import { getNumberOfConnectError } from "../selectors";

const { displayMessageBanner, sendModalMessage } = commonActions;

/** Tells the member that connecting a tool has failed, and from the third failure in a row what may help. */
export const tellFailedConnection: ToolFlow = (action$, tool$, { I18n: { tc } }) =>
  action$.pipe(
    ofType("device/CONNECT_DEVICE_ON_ERROR"),
    mergeMap(({ autoConnect }) => {
      const failures = getNumberOfConnectError(tool$.value);
      if (autoConnect || failures === 0) return EMPTY;
      return of(
        failures < 3
          ? displayMessageBanner({
              message: tc("modal.connection.error"),
              type: "error",
              timeout: 5000,
            })
          : sendModalMessage(
              undefined,
              tc("modal.bleWakeup.title"),
              tc("modal.bleWakeup.content"),
              "awakeForScanning",
            ),
      );
    }),
  );

/**
 * Marks a tool as lost if its link ended by itself and is not back within a second. A link that ended while the app was
 * in the background does not count, since phones close those, nor does one that ended because Bluetooth was switched
 * off. If a write, a reset or an authorisation failed along with the link, its own error message is enough.
 */
export const markLostTool: ToolFlow = (action$, tool$, { appStateClient$, sdkRx }) => {
  const isWatched$ = appStateClient$.pipe(
    switchMap((state) => (state === "active" ? timer(1001).pipe(map(() => true)) : of(false))),
  );
  const radioOff$ = sdkRx.stateChange$.pipe(
    filter((state) => isSwitchedOn(state) === false),
    map(() => "radioOff" as const),
  );
  const end$ = action$.pipe(
    ofType(
      "device/DISCONNECTED_FROM_DEVICE",
      "device/CONNECT_DEVICE_ON_ERROR",
      "device/AUTHORIZE_APP_FAILED",
      "device/DEVICE_CAPABILITIES_WRITE_FAILED",
      "device/RESET_FACTORY_FAILED",
      "device/RESET_REMINDER_CURRENT_VALUE_FAILED",
      "device/RESET_REST_REMINDER_FAILED",
      "device/RESET_ELV_REMINDER_FAILED",
    ),
    filter((end) => !("error" in end && end.error instanceof RequestDropped)),
  );
  return merge(end$, radioOff$).pipe(
    bufferedDebounceTime(1000),
    filter((ends) =>
      ends.every(
        (end) =>
          end !== "radioOff" &&
          end.type === "device/DISCONNECTED_FROM_DEVICE" &&
          end.operationType === "AUTO",
      ),
    ),
    withLatestFrom(isWatched$),
    filter(([, isWatched]) => isWatched && !tool$.value.connected),
    map(() => connectionActions.linkLost()),
  );
};
