import { catchError, concat, defer, EMPTY, map, mergeMap, type Observable, of } from "rxjs";

import { type CapabilityName, OperationPriority } from "#/connectivity-module/sdk";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { Flow, ModuleAction } from "../../rootState";
import type { SdkRx } from "../../sdkRx";
import { deviceActions } from "../../tool/deviceActions";
import { carryOut, RequestDropped } from "./carryOut";

/** A tool may have taken what it was sent though its answer was lost. */
const readBack = (sdkRx: SdkRx, id: string, names: readonly CapabilityName[]) =>
  defer(() => sdkRx.readCapabilities(id, names)).pipe(
    map(deviceActions.deviceDataLogsForCapabilitiesReadSuccessful({ id })),
    // The member knows that the write has failed, and the next connection reads all anew.
    catchError(() => EMPTY),
  );

/** Writes new settings into a tool. */
export const write: Flow = (action$, state$, environment) =>
  action$.pipe(
    ofType("device/DEVICE_CAPABILITIES_WRITING"),
    mergeMap((request) => {
      const { id, capabilities, timeout, operationId } = request;
      const { sdkRx, I18n } = environment;
      const options = { priority: OperationPriority.High, timeout };
      return carryOut(
        request,
        {
          ask: () =>
            sdkRx.writeCapabilities(id, capabilities, options).pipe(
              mergeMap((written) => [
                deviceActions.deviceCapabilitiesWriteSuccess(request)(written, operationId),
                commonActions.displayMessageBanner({
                  message: I18n.tc("messageBanner.adjustmentSaved"),
                  type: "success",
                  timeout: 3000,
                }),
              ]),
            ),
          fail: (error) => deviceActions.deviceCapabilitiesWriteFailed(request)(error, operationId),
        },
        action$,
        state$,
        environment,
      ).pipe(
        mergeMap((outcome): Observable<ModuleAction> =>
          outcome.type === "device/DEVICE_CAPABILITIES_WRITE_FAILED" &&
          !(outcome.error instanceof RequestDropped)
            ? concat(
                of(outcome),
                readBack(sdkRx, id, Object.keys(capabilities) as CapabilityName[]),
              )
            : of(outcome),
        ),
      );
    }),
  );
