import { delay, distinctUntilChanged, map, merge, switchMap, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import { intervalRun } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { isNetworkConnected } from "../selectors";
import { returns } from "./whileOpen";

const whileReachableMs = 1_800_000;
const whileNotMs = 30_000;
const settleMs = 25_000;

/** Asks the tools' cloud whether it is ready: often while it is not, seldom while it is. */
export const followReachability: Flow = (action$, state$, { api }) => {
  // These count even after the module was left: uploads that still run then depend on the answer, too.
  const changes$ = action$.pipe(
    ofType("UPDATE_REACHABILITY"),
    map(({ state }) => state),
    distinctUntilChanged(),
    delay(settleMs),
  );
  return merge(action$.pipe(ofType("ENTER_CONNECTIVITY")), returns(action$), changes$).pipe(
    switchMap(() =>
      intervalRun(
        () => api.getServiceStatus(),
        isNetworkConnected(state$.value) ? whileReachableMs : whileNotMs,
      ).pipe(takeUntil(action$.pipe(ofType("LEAVE_CONNECTIVITY")))),
    ),
    map(commonActions.updateReachabilityState),
  );
};
