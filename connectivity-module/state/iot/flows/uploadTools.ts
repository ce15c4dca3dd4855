import { EMPTY, map, merge, mergeMap, type Observable, retry } from "rxjs";

import type { ReportKey, UploadResult } from "../../cloud";
import type { Environment } from "../../environment";
import { inTurns } from "../../operators/timing";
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

/** Tells the cloud of the tools as they are now, and as they were at the full hours of which it has not heard yet. */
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
      const changes$ = iot.upload(reportsOf(changed)).pipe(
        retry(triesAgain),
        map(() => iotActions.syncSuccessful(begun)),
        orNextTime,
      );
      const batches = inBatches(history, ({ trySync }) => trySync);
      const history$ = inTurns(batches, scheduler).pipe(
        mergeMap(
          (batch) => iot.upload(reportsOf(batch)).pipe(mergeMap(sortResults), orNextTime),
          uploadsAtOnce,
        ),
      );
      return merge(changed.length > 0 ? changes$ : EMPTY, history$);
    }),
    orNextTime,
  );
}
