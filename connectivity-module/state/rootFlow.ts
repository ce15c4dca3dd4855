import {
  defer,
  ignoreElements,
  map,
  merge,
  type Observable,
  retry,
  share,
  skip,
  take,
  tap,
  timer,
} from "rxjs";

import { Logger } from "../link/logger";
import { moduleActions } from "./module";
import { ofType } from "./operators/ofType";
import { type Begun, remember, resume } from "./resume";
import type { Flow, ModuleAction } from "./rootState";

/** None before the first restart, then longer each time. */
const pauseMs = (failures: number) => Math.min((failures - 1) * 5000, 60_000);

/** The module has started once its store is connected to the host and the saved state is restored, in either order. */
const awaitStart = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("persist/REHYDRATE", "_INIT_CONNECTIVITY"),
    skip(1),
    take(1),
    map(() => moduleActions.moduleInitialized()),
  );

/** Runs the module's flows until the app's process ends. An uncaught failure in one of them restarts them all. */
export const restartOnFailure =
  (flows: Flow): Flow =>
  (source$, state$, environment) => {
    // All flows share one stream. Otherwise some would get the response to an action before others get the action.
    const action$ = source$.pipe(share());
    let begun: Begun = {};
    const remember$ = action$.pipe(
      tap((action) => {
        begun = remember(begun, action);
      }),
      ignoreElements(),
    );

    const flows$ = defer(() =>
      merge(
        flows(action$, state$, environment),
        // Does nothing at the first start.
        defer(() => resume(state$.value, begun, environment)),
      ),
    ).pipe(
      retry({
        delay(failure, failures) {
          Logger.error("A flow of the module has failed; all start again.", failure);
          return timer(pauseMs(failures), environment.scheduler);
        },
      }),
    );
    return merge(remember$, awaitStart(action$), flows$);
  };
