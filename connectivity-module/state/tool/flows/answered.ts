import { catchError, defer, EMPTY, map, mergeMap, type Observable } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import type { OperationOptions } from "#/connectivity-module/vocabulary/tools";

import type { SdkRx } from "../../sdkRx";
import type { Capabilities } from "../capabilities";
import { readingActions } from "../readings";

/**
 * A read fails as a whole if the tool refuses a single value. This gives the values that did arrive, without asking the
 * tool again. `since`: only those that arrived after this time.
 */
export const answered = (
  sdkRx: SdkRx,
  id: string,
  names: readonly CapabilityName[],
  since = 0,
): Observable<Capabilities> =>
  defer(() => sdkRx.readCapabilities(id, [])).pipe(
    map((known): Capabilities => {
      const told = Object.entries(known).filter(
        ([name, { timestamp }]) =>
          names.includes(name as CapabilityName) && timestamp && Number(timestamp) >= since,
      );
      return Object.fromEntries(told);
    }),
    // The link is gone, which the failed read reports already.
    catchError(() => EMPTY),
  );

/** A read that begins now. `soFar$`: the values that have arrived so far, for when the read fails or takes long. */
export function beginRead(
  sdkRx: SdkRx,
  id: string,
  names: readonly CapabilityName[],
  options?: Pick<OperationOptions, "priority">,
) {
  const askedAt = Date.now();
  return {
    read$: defer(() => sdkRx.readCapabilities(id, names, options)),
    soFar$: answered(sdkRx, id, names, askedAt).pipe(
      mergeMap((told) => [
        readingActions.deviceDataLogsForCapabilitiesReadSuccessful(told),
        readingActions.capabilitiesUnanswered(names.filter((name) => !told[name])),
      ]),
    ),
  };
}
