import { mergeMap } from "rxjs";

import { type CapabilityName, OperationPriority } from "#/connectivity-module/sdk";
import { sameValue } from "#/connectivity-module/vocabulary/sameValue";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { carryOut } from "./carryOut";
import { unlessDone } from "./unlessDone";

/** Writes new settings into a tool. */
export const write: Flow = (action$, state$, environment) =>
  action$.pipe(
    ofType("device/DEVICE_CAPABILITIES_WRITING"),
    mergeMap((request) => {
      const { id, capabilities, timeout, operationId } = request;
      const { sdkRx, I18n } = environment;
      const options = { priority: OperationPriority.High, timeout };
      const names = Object.keys(capabilities) as CapabilityName[];
      return carryOut(
        request,
        {
          ask: () =>
            sdkRx.writeCapabilities(id, capabilities, options).pipe(
              unlessDone(sdkRx, id, names, (told) =>
                names.every((name) => sameValue(told[name]?.value, capabilities[name])),
              ),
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
          changes: names,
        },
        action$,
        state$,
        environment,
      );
    }),
  );
