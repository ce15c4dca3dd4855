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

/** At once after the first failure, then later and later, until the flows have run well for a while. */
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

/** The module has started once its host is known and its stored state is back. */
const awaitStart = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("persist/REHYDRATE", "_INIT_CONNECTIVITY"),
    skip(1),
    take(1),
    map(() => moduleActions.moduleInitialized()),
  );

/** Runs the module's flows until the app's process ends. A failure that escapes one of them starts all anew. */
export const restartOnFailure =
  (flows: Flow): Flow =>
  (source$, state$, environment) => {
    // With a stream of their own, some flows would get the answer to an action before others have got the action.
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
        // At the first start there is nothing.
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
