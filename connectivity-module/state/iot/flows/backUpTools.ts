import { defer, EMPTY, map, merge, of, repeat, switchMap, timer } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { iotActions } from "../iot";
import { changedTools } from "../selectors";

const hourMs = 3_600_000;

const nextFullHour = (time: number) => time + hourMs - (time % hourMs);

/** Keeps the tools as they are at each full hour, for the cloud to learn how they were used. */
export const backUpTools: Flow = (action$, state$, { config, now, scheduler }) => {
  const time = () => now().getTime();
  const fullHour$ = defer(() => timer(nextFullHour(time()) - time(), scheduler));
  return action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    switchMap(() => {
      const isLate = time() > nextFullHour(state$.value.connectivity.iot.lastSyncDate);
      return merge(isLate ? of(0) : EMPTY, fullHour$.pipe(repeat()));
    }),
    map(() => iotActions.backupHistoryData(time(), changedTools(state$.value, config()))),
  );
};
