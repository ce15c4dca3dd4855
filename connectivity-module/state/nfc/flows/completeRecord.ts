import { catchError, EMPTY, map, mergeMap, retry } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";
import { alertMapOf } from "#/connectivity-module/vocabulary/alerts";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { alertActions } from "../../tool/alerts";
import { isServiceReminderRequired } from "../serviceReminder";
import { transformErrorAlerts, transformWarningAlerts } from "../statusCodes";
import { nfcToolActions } from "../toolFeatures";
import { transformUUID } from "../transformUUID";

// What follows each read of a tool.

/** Raises an alert when a service is due by the app's own reminder, which it keeps for tools without a built-in one. */
export const remindOfService: ToolFlow = (action$, tool$) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL"),
    mergeMap(() => {
      const tool = tool$.value;
      if (!tool.simulateServiceReminderSetting?.enabled || !isServiceReminderRequired(tool))
        return [];
      const due = alertMapOf([
        "WARNING_POWERTRAIN_EVENT_OVERALL",
        "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK",
      ]);
      return [alertActions.deviceToolEventsUpdated(due)];
    }),
  );

export const raiseAlerts: ToolFlow = (action$, tool$) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL"),
    mergeMap(() => {
      const status = tool$.value.capabilities.MCU_STATUS?.value;
      if (!status) return [];
      const keys = [
        ...transformErrorAlerts(status.error),
        ...transformWarningAlerts(status.warning),
      ];
      return [alertActions.deviceToolEventsUpdated(alertMapOf(keys), true)];
    }),
  );

export const keepFailures: ToolFlow = (action$) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL"),
    mergeMap(({ device }) => {
      const failures = device.capabilities.FAILURE_MEMORY?.value;
      return failures ? [nfcToolActions.getNfcFailureMemory(failures)] : [];
    }),
  );

/** The cloud also knows the services that were recorded on other phones. */
export const fetchServiceRecords: ToolFlow = (action$, _tool$, { api }) =>
  action$.pipe(
    ofType("nfc/TOOL_READ_SUCCESSFUL"),
    mergeMap(({ device: { id, ptId, capabilities } }) =>
      api.getServiceRecords(ptId, transformUUID(capabilities.UUID?.value)).pipe(
        retry(3),
        map((records) => nfcToolActions.getNfcServiceRecordFromCloud(records, id)),
        catchError((error: unknown) => {
          Logger.debug("getServiceRecordsRequestError: ", error);
          return EMPTY;
        }),
      ),
    ),
  );
