import { catchError, defer, filter, map, mergeMap, of, take } from "rxjs";

import { AppType } from "#/connectivity-module/host/host";
import { Logger } from "#/connectivity-module/link/logger";
import { OperationPriority } from "#/connectivity-module/vocabulary/tools";

import type { ServiceRecord } from "../../cloud";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import type { Capabilities } from "../capabilities";
import { readingActions } from "../readings";
import { selectToolUuid } from "../selectors";
import { type DraftedService, serviceActions } from "../service";

const soon = { priority: OperationPriority.High };

/** The tool's own usage counter is the most exact, but the tool only stores it for the first ten services. */
function withToolCount(
  draft: DraftedService,
  { TOOL_MAINTENANCE_HISTOGRAM }: Capabilities,
): ServiceRecord {
  const counted = TOOL_MAINTENANCE_HISTOGRAM?.value?.slice(0, 10)[draft.maintenanceIndex - 1];
  return { ...draft, toolUsageCounter: counted || draft.toolUsageCounter || 0 };
}

/** A service counts as done once the tool's reminder has been reset. */
export const setLatestServiceRecord: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/DRAFT_LATEST_SERVICE_RECORD"),
    // If the tool has just disconnected, the reset has failed before the record of the service arrives here.
    filter(() => Boolean(tool$.value._status?.resetting)),
    mergeMap(({ latestServiceRecord: draft }) =>
      action$.pipe(
        ofType(
          "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL",
          "device/RESET_REMINDER_CURRENT_VALUE_FAILED",
        ),
        take(1),
        filter(({ type }) => type === "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL"),
        mergeMap(() => sdkRx.readDataLog(tool$.value.id, "TOOL_MAINTENANCE_HISTOGRAM", soon)),
        map((counters) => serviceActions.setLatestServiceRecord(withToolCount(draft, counters))),
        catchError((error: unknown) => {
          Logger.debug("setLatestServiceRecordError: ", error);
          // The tool has reset its reminder, and only this record knows the date of the service.
          return [
            serviceActions.setLatestServiceRecord(withToolCount(draft, {})),
            serviceActions.setLatestServiceRecordError(error),
          ];
        }),
      ),
    ),
  );

/** Reads how many services the tool has had. After a new service, the cloud is then told of it. */
export const readServiceDoneCounter: ToolFlow = (action$, tool$, { sdkRx, config }) =>
  action$.pipe(
    ofType("device/DEVICE_SERVICE_DONE_COUNTER_READING", "device/SET_LATEST_SERVICE_RECORD"),
    mergeMap((request) => {
      const { operationId } = request;
      const { id, ptId } = tool$.value;
      const handOn = (record: ServiceRecord) =>
        config().appType === AppType.SELLER_APP
          ? serviceActions.uploadServiceRecord(record, id, ptId, selectToolUuid(tool$.value))
          : serviceActions.setLatestServiceRecordSuccessful(record);
      return defer(() => sdkRx.readDataLog(id, "TOOL_MAINTENANCE_TOTAL_DONE", soon)).pipe(
        mergeMap((counted) => [
          readingActions.readServiceDoneCounterSuccessful(counted, operationId),
          ...("latestServiceRecord" in request ? [handOn(request.latestServiceRecord)] : []),
        ]),
        catchError((error: unknown) => {
          Logger.debug("readServiceDoneCounterError: ", error);
          return of(readingActions.readServiceDoneCounterFailed(operationId));
        }),
      );
    }),
  );
