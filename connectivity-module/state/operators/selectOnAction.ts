import { defer, distinctUntilChanged, map, type Observable, startWith } from "rxjs";

import type { ConnectivityRootState, Current, ModuleAction } from "../rootState";

/**
 * What is read from the state, now and whenever an action has changed it. The state's own stream is ahead of the
 * actions: whoever answers to it is heard before all flows have seen what has happened.
 */
export const selectOnAction = <Value>(
  action$: Observable<ModuleAction>,
  state$: Current<ConnectivityRootState>,
  read: (state: ConnectivityRootState) => Value,
): Observable<Value> =>
  defer(() =>
    action$.pipe(
      startWith(undefined),
      map(() => read(state$.value)),
      distinctUntilChanged(),
    ),
  );
