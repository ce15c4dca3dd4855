import {
  defer,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  retry,
  skip,
  take,
  tap,
  timer,
} from "rxjs";

import { Logger } from "../link/logger";
import { moduleActions } from "./module";
import { ActionStream } from "./operators/actionStream";
import { ofType } from "./operators/ofType";
import { nothingBegun, remember, resume } from "./resume";
import type { Flow, ModuleAction } from "./rootState";

const longestPauseMs = 60_000;

/**
 * The pause before each restart: none after the first failure, then longer each time. It starts over once the flows
 * have run for a minute without a failure.
 */
function pauses(now: () => number): () => number {
  let pause: number | undefined;
  let restartedAt = 0;
  return () => {
    const isNew = pause === undefined || now() - restartedAt >= longestPauseMs;
    pause = isNew ? 0 : Math.min(Math.max(1000, 2 * (pause ?? 0)), longestPauseMs);
    restartedAt = now() + pause;
    return pause;
  };
}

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
    const action$ = new ActionStream(source$);
    let begun = nothingBegun;
    const remember$ = action$.pipe(
      tap((action) => {
        begun = remember(begun, action);
      }),
      ignoreElements(),
    );

    const { scheduler } = environment;
    const nextPause = pauses(() => scheduler.now());
    const flows$ = defer(() =>
      merge(
        flows(action$, state$, environment),
        // Does nothing at the first start.
        defer(() => resume(state$.value, begun, environment)),
      ),
    ).pipe(
      retry({
        delay(failure) {
          Logger.error("A flow of the module has failed; all start again.", failure);
          const pause = nextPause();
          return pause ? timer(pause, scheduler) : of(undefined);
        },
      }),
    );
    return merge(remember$, awaitStart(action$), flows$);
  };
