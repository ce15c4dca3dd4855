import { from, type Observable } from "rxjs";

import { Logger } from "./logger";

/** Makes an observable of a call that is already running, whether anybody subscribes or not. */
export function outcomeOf<Result>(call: Promise<Result>): Observable<Result> {
  // Some calls have no subscriber. Their failure would be an unhandled rejection, which counts as a crash.
  call.catch((error: unknown) => {
    Logger.info("A call to the radio has failed", error);
  });
  return from(call);
}
