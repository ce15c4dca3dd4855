import { catchError, defer, EMPTY, exhaustMap, mergeMap, of } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import { OperationPriority } from "#/connectivity-module/sdk";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import type { BluetoothValues } from "../capabilities";
import { connectionActions } from "../connection";
import { readingActions } from "../readings";
import { outcomeActions } from "../requests";

const flightModeOff: BluetoothValues = { TOOL_COMO_BATTERY_SAVER_ON: false };

/**
 * In flight mode a scan cannot find a tool without its battery. So a new tool's flight mode is switched off as soon as
 * the tool gives this phone access.
 */
export const endFlightMode: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/AUTHORIZE_APP_SUCCESSFUL"),
    exhaustMap(() => {
      const { id, _autoTurnOnBLE, capabilities, _status } = tool$.value;
      const flightMode = capabilities.TOOL_COMO_BATTERY_SAVER_ON;
      if (!_autoTurnOnBLE || !flightMode) return EMPTY;

      const done = connectionActions.autoTurnOnBLEDone();
      const request = _status?.authorizingFor;
      const isMembersChoice =
        request?.type === "device/DEVICE_CAPABILITIES_WRITING" &&
        "TOOL_COMO_BATTERY_SAVER_ON" in request.capabilities;
      if (isMembersChoice || flightMode.value === false) return of(done);

      const options = { priority: OperationPriority.High };
      return defer(() => sdkRx.writeCapabilities(id, flightModeOff, options)).pipe(
        mergeMap((written) => [
          outcomeActions.deviceCapabilitiesWriteSuccess(written),
          commonActions.sendModalMessageId("flightMode"),
          done,
        ]),
        // The next authorisation tries again, unless this read shows that only the answer to the write was lost.
        catchError((error: unknown) => {
          Logger.error("firstAuthTurnOnBLEBroadcastError: ", error);
          return of(readingActions.readBack(["TOOL_COMO_BATTERY_SAVER_ON"]));
        }),
      );
    }),
  );
