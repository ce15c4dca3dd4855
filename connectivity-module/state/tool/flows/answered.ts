import { catchError, defer, EMPTY, map, type Observable } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

import type { SdkRx } from "../../sdkRx";
import type { Capabilities } from "../capabilities";

/**
 * A read fails as a whole if the tool refuses a single value. This gives the values that did arrive, without asking the
 * tool again.
 */
export const answered = (
  sdkRx: SdkRx,
  id: string,
  names: readonly CapabilityName[],
): Observable<Capabilities> =>
  defer(() => sdkRx.readCapabilities(id, [])).pipe(
    map((known): Capabilities => {
      const told = Object.entries(known).filter(
        ([name, { value }]) => names.includes(name as CapabilityName) && value !== undefined,
      );
      return Object.fromEntries(told);
    }),
    // The link is gone, which the failed read reports already.
    catchError(() => EMPTY),
  );
