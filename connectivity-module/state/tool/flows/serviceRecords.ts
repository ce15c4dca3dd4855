import {
  catchError,
  defer,
  endWith,
  filter,
  forkJoin,
  map,
  mergeMap,
  type Observable,
  of,
} from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import { OperationPriority } from "#/connectivity-module/vocabulary/tools";

import type { Environment } from "../../environment";
import { ofType } from "../../operators/ofType";
import type { ToolAction, ToolFlow } from "../../rootState";
import type { DeviceRecord } from "../record";
import { selectToolUuid } from "../selectors";
import { serviceActions } from "../service";
import { whileConnected } from "./whileConnected";

const {
  getServiceRecordsFromCloudSuccessful,
  getServiceRecordsFromToolSuccessful,
  getServiceRecordsError,
  getServiceRecordsFinished,
} = serviceActions;

const soon = { priority: OperationPriority.High };

/** The cloud has the dates, but only of services that phones have reported. The tool's own counters fill the gaps. */
function fetchRecords(tool: DeviceRecord, { sdkRx, api }: Environment): Observable<ToolAction> {
  const { id, ptId, connected, capabilities } = tool;
  const counted$ = connected
    ? sdkRx.readDataLog(id, "TOOL_MAINTENANCE_TOTAL_DONE", soon)
    : of(capabilities);
  const fromCloud$ = api.getServiceRecords(ptId, selectToolUuid(tool)).pipe(
    catchError((error: unknown) => {
      Logger.debug("getServiceRecordsRequestError: ", error);
      return of(undefined);
    }),
  );
  return forkJoin([counted$, fromCloud$]).pipe(
    mergeMap(([{ TOOL_MAINTENANCE_TOTAL_DONE: done }, records]) => {
      const isComplete =
        records?.length === done?.value &&
        records?.every(({ maintenanceDatetime }) => maintenanceDatetime);
      if (!connected || isComplete) return of(getServiceRecordsFromCloudSuccessful(records));
      return sdkRx.readDataLog(id, "TOOL_MAINTENANCE_HISTOGRAM", soon).pipe(
        map((counters) => getServiceRecordsFromToolSuccessful(counters, records)),
        catchError((error: unknown) => {
          Logger.debug("readDataLogError: ", error);
          return of(getServiceRecordsFromCloudSuccessful(records));
        }),
      );
    }),
  );
}

/** Loads the service records before a service and when their page opens. */
export const getServiceRecords: ToolFlow = (action$, tool$, environment) =>
  action$.pipe(
    ofType("PASSED_PRE_CHECK_FOR_MAINTENANCE", "tool/SERVICE_MAINTENANCE_PAGE/MOUNT"),
    mergeMap(() =>
      defer(() => fetchRecords(tool$.value, environment)).pipe(
        catchError((error: unknown) => {
          Logger.warn("getServiceRecordsError: ", error);
          return of(getServiceRecordsError(error));
        }),
        endWith(getServiceRecordsFinished()),
      ),
    ),
  );

/** A full read of the tool brings its service counters, too. */
export const keepReadServiceRecords: ToolFlow = (action$) =>
  whileConnected(action$, () =>
    action$.pipe(
      ofType("device/DEVICE_CAPABILITIES_READ_SUCCESSFUL"),
      filter(({ capabilities }) => capabilities.TOOL_MAINTENANCE_HISTOGRAM !== undefined),
      map(({ capabilities }) => getServiceRecordsFromToolSuccessful(capabilities, [])),
    ),
  );
