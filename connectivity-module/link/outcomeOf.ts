import { from, type Observable } from "rxjs";

import { Logger } from "./logger";

/** The one outcome of a call that has begun already, whoever listens. */
export function outcomeOf<Result>(call: Promise<Result>): Observable<Result> {
  // Some calls have no listener, and a failure that nobody hears would count as a crash.
  call.catch((error: unknown) => {
    Logger.info("A call to the radio has failed", error);
  });
  return from(call);
}
