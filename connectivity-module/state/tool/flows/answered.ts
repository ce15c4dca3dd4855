import { catchError, defer, EMPTY, map, mergeMap, type Observable } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import type { OperationOptions } from "#/connectivity-module/vocabulary/tools";

import type { SdkRx } from "../../sdkRx";
import type { Capabilities } from "../capabilities";
import { readingActions } from "../readings";

/**
 * One refused question fails a whole read. This gives what the tool has told all the same, since a time if one is given,
 * and asks it for nothing.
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
    // The link is gone, of which the failed read tells.
    catchError(() => EMPTY),
  );

/** A read that begins now. `soFar$`: what has come of it, for when it fails or takes long. */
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
