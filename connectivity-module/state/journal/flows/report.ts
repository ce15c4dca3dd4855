import { catchError, map, mergeMap, of, startWith, switchMap } from "rxjs";

import { CloudRefusal } from "../../cloud";
import { commonActions } from "../../common/common";
import { failureBanner } from "../../common/failureBanner";
import { ofType } from "../../operators/ofType";
import type { Flow, ModuleAction } from "../../rootState";
import { journalActions } from "../journal";
import { whileShown } from "./whileShown";

const { displayLoadingModal, clearLoadingModal, sendModalMessageId } = commonActions;
const { getToolDatalogsInRange, getToolDatalogsInRangeSuccess, getToolDatalogsInRangeFailed } =
  journalActions;

/** Asks for the report's data if the app may save files, which all phones allow at present. */
export const askForReport: Flow = (action$, _state$, { permissionsClient }) =>
  action$.pipe(
    ofType("journal/EXPORT_BUTTON_TAPPED"),
    mergeMap(({ type: _type, ...request }) =>
      permissionsClient.checkWriteMediaPermission().pipe(
        mergeMap((held) =>
          held === "REQUESTABLE" || held === "UNKNOWN"
            ? permissionsClient.requestWriteMediaPermission()
            : of(held),
        ),
        mergeMap((answer): ModuleAction[] =>
          answer === "GRANTED"
            ? [getToolDatalogsInRange(request)]
            : [sendModalMessageId("mediaWritePermission"), clearLoadingModal()],
        ),
        whileShown(action$),
        startWith(displayLoadingModal("modal.loading.default")),
      ),
    ),
  );

/** A newer request takes the place of one under way. */
export const fetchReport: Flow = (action$, _state$, { api }) =>
  action$.pipe(
    ofType("journal/GET_TOOL_DATALOG_IN_DATE_RANGE"),
    switchMap(({ type: _type, ...request }) => {
      const { ptid, uuid, from, to, dataLogCapabilities } = request;
      return api.getJournalDatalogs(ptid, uuid, from, to, dataLogCapabilities).pipe(
        map((dataLogs) => {
          if (!dataLogs) throw new Error("The answer holds no data logs.");
          return getToolDatalogsInRangeSuccess(request, dataLogs);
        }),
        catchError((error: unknown) => of(getToolDatalogsInRangeFailed(request, error))),
        whileShown(action$),
      );
    }),
  );

export const tellFailedReport: Flow = (action$, _state$, { I18n }) =>
  action$.pipe(
    ofType("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_FAILED"),
    mergeMap(({ error }) => {
      const isTooLittle = error instanceof CloudRefusal && error.status === 404;
      const text = isTooLittle ? "exportInsufficientData" : "exportFailed";
      return [failureBanner(I18n, `messageBanner.journal.${text}`), clearLoadingModal()];
    }),
  );

export const tellFailedExport: Flow = (action$, _state$, { I18n }) =>
  action$.pipe(
    ofType("journal/REPORT_EXPORT_FAILED"),
    map(() => failureBanner(I18n, "messageBanner.journal.exportFailed")),
  );

/** The preview of the report replaces the loading overlay. */
export const endWait: Flow = (action$) =>
  action$.pipe(
    ofType("journal/GET_TOOL_DATALOG_IN_DATE_RANGE_SUCCESS"),
    map(() => clearLoadingModal()),
  );
