import { defer, distinctUntilChanged, map, type Observable, startWith } from "rxjs";

import type { ConnectivityRootState, Current, ModuleAction } from "../rootState";

/**
 * Reads a value from the state, now and whenever an action has changed it. The state's own stream would be too early:
 * it emits before the flows receive the action, so they could get a response to the change before the action itself.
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
