import { catchError, defer, EMPTY, map, mergeMap, type Observable, of } from "rxjs";

import { AppType } from "#/connectivity-module/host/host";
import { Logger } from "#/connectivity-module/link/logger";

import { failureBanner } from "../../common/failureBanner";
import { lookupDevice } from "../../devices/selectors";
import type { Environment } from "../../environment";
import { ofType } from "../../operators/ofType";
import { toolReport } from "../../reports/toolReport";
import type { Flow, ModuleAction } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import type { DeviceRecord } from "../../tool/record";
import { iotActions } from "../iot";

/**
 * Fails if the cloud can't be reached, except in countries without one. The service crews' app checks this by uploading
 * the tool's state before the service.
 */
function reachCloud(tool: DeviceRecord, environment: Environment): Observable<ModuleAction[]> {
  const { api, config, encrypt, iot, now, platform } = environment;
  if (config().iotBaseUrl === undefined) return of([]);
  if (config().appType !== AppType.SELLER_APP)
    return api.getServiceStatus().pipe(
      map((isReady) => {
        if (!isReady) throw new Error("The tools' cloud is not ready.");
        return [];
      }),
    );
  const begun = now().getTime();
  return encrypt(tool.ptId).pipe(
    mergeMap((ptId) => iot.upload(toolReport(tool, ptId, platform.uniqueId()), true)),
    map(() => [iotActions.syncSuccessful(begun)]),
  );
}

/** A maintenance is only reset when the cloud can be told of it. */
export const preCheckForMaintenance: Flow = (action$, state$, environment) =>
  action$.pipe(
    ofType("PRE_CHECK_FOR_MAINTENANCE"),
    mergeMap(({ id }) => {
      const tool = lookupDevice(id, state$.value);
      if (!tool) return EMPTY;
      return defer(() => reachCloud(tool, environment)).pipe(
        mergeMap((synced) => [...synced, deviceActions.passedPreCheckForMaintenance(tool)()]),
        catchError((error: unknown) => {
          Logger.warn("The cloud could not be told of a maintenance.", error);
          return [
            deviceActions.failedPreCheckForMaintenance(tool)(),
            failureBanner(environment.I18n, "messageBanner.maintenanceReminder.networkTimeout"),
          ];
        }),
      );
    }),
  );
