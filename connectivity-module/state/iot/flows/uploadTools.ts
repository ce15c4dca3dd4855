import { defer, EMPTY, map, mergeMap, type Observable, of, retry } from "rxjs";

import type { ReportKey, UploadResult } from "../../cloud";
import type { Environment } from "../../environment";
import { onePerTick } from "../../operators/timing";
import { reportWriter } from "../../reports/reportWriter";
import type { ConnectivityRootState, ModuleAction } from "../../rootState";
import { inBatches, isRefused, orNextTime, uploadsAtOnce } from "../../uploads";
import { iotActions } from "../iot";
import { changedTools } from "../selectors";

function sortResults(results: readonly UploadResult<ReportKey>[]): ModuleAction[] {
  const refused = results.filter(isRefused);
  const taken = results.filter((result) => !isRefused(result));
  return [
    iotActions.syncHistoryFailed(refused.map(({ data }) => data)),
    iotActions.syncHistorySuccessful(taken.map(({ data }) => data)),
  ];
}

/** Uploads the tools that have changed, and the hourly snapshots that the cloud doesn't have yet. */
export function uploadTools(
  state: ConnectivityRootState,
  environment: Environment,
  triesAgain: number,
): Observable<ModuleAction> {
  const { iot, config, now, scheduler } = environment;
  const begun = now().getTime();
  const changed = changedTools(state, config());
  const history = Object.values(state.connectivity.iot.historyDataToSync);
  if (changed.length + history.length === 0) return EMPTY;

  return reportWriter([...changed, ...history], environment).pipe(
    mergeMap((reportsOf) => {
      const changes$ = defer(() => iot.upload(reportsOf(changed))).pipe(
        retry(triesAgain),
        map(() => iotActions.syncSuccessful(begun)),
      );
      const hours = inBatches(history, ({ trySync }) => trySync).map((batch) =>
        defer(() => {
          const reports = reportsOf(batch);
          return reports.length > 0
            ? iot.upload(reports).pipe(mergeMap(sortResults))
            : // Snapshots that can't be reported would stay in the history for ever.
              of(iotActions.syncHistorySuccessful(batch));
        }),
      );
      return onePerTick<Observable<ModuleAction>>(
        changed.length > 0 ? [changes$, ...hours] : hours,
        scheduler,
      );
    }),
    mergeMap((upload$) => upload$.pipe(orNextTime), uploadsAtOnce),
    orNextTime,
  );
}
