import {
  catchError,
  defer,
  filter,
  finalize,
  map,
  merge,
  mergeMap,
  of,
  retry,
  throttleTime,
} from "rxjs";

import { AppType } from "#/connectivity-module/host/host";
import { Logger } from "#/connectivity-module/link/logger";

import type { ServiceRecord } from "../../cloud";
import { selectTrloUserId, userAccessToken } from "../../common/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { selectToolUuid } from "../../tool/selectors";
import { serviceActions } from "../../tool/service";
import { reportableTools } from "../selectors";
import { cloudReached } from "./cloudReached";

const quietMs = 10_000;

const keyOf = (id: string, { maintenanceIndex, maintenanceDatetime }: ServiceRecord) =>
  `${id} ${maintenanceIndex} ${maintenanceDatetime}`;

/**
 * Uploads the services that this member of a service crew has done: each at once, and again until the cloud accepts it.
 */
export const uploadServiceRecords: Flow = (action$, state$, { api, config, scheduler }) =>
  defer(() => {
    const underWay = new Set<string>();

    const uploaded$ = action$.pipe(
      ofType("UPLOAD_SERVICE_RECORD"),
      mergeMap((request) => {
        const { id, ptId, uuid, serviceRecord } = request;
        const { trloUserId: crewMember, ...record } = serviceRecord;
        const key = keyOf(id, record);
        underWay.add(key);
        // Each attempt goes out under the login of that moment.
        const upload$ = defer(() => {
          if (crewMember && crewMember !== selectTrloUserId(state$.value))
            throw new Error("Whoever did the service has logged out.");
          return api.uploadServiceRecord({ ...record, ptId, ...(uuid && { uuid }) });
        });
        return upload$.pipe(
          retry(3),
          map(() => deviceActions.uploadServiceRecordSuccessful(request)(serviceRecord)),
          catchError((error: unknown) => {
            Logger.warn("A service record was not uploaded.", error);
            return of(deviceActions.uploadServiceRecordFailed(request)());
          }),
          finalize(() => underWay.delete(key)),
        );
      }),
    );

    const isCrewsApp = () => config().appType === AppType.SELLER_APP;
    const again$ = merge(
      action$.pipe(ofType("UPDATE_APP_STATE"), filter(isCrewsApp)),
      cloudReached(action$).pipe(filter(isCrewsApp), throttleTime(quietMs, scheduler)),
    ).pipe(
      mergeMap(() => {
        const state = state$.value;
        const crewMember = selectTrloUserId(state);
        if (!crewMember || !userAccessToken(state)) return [];
        return reportableTools(state, config()).flatMap((tool) =>
          (tool.serviceRecords ?? [])
            .filter(
              (record) => record.trloUserId === crewMember && !underWay.has(keyOf(tool.id, record)),
            )
            .map((record) =>
              serviceActions.uploadServiceRecord(record, tool.id, tool.ptId, selectToolUuid(tool)),
            ),
        );
      }),
    );
    return merge(uploaded$, again$);
  });
