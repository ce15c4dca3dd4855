import { catchError, defer, EMPTY, map, type Observable } from "rxjs";

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

import type { SdkRx } from "../../sdkRx";
import type { Capabilities } from "../capabilities";

/**
 * One refused request fails a whole read. This gives what the tool has told all the same, of some names or of all, and
 * asks it for nothing.
 */
export const answered = (
  sdkRx: SdkRx,
  id: string,
  names?: readonly CapabilityName[],
): Observable<Capabilities> =>
  defer(() => sdkRx.readCapabilities(id, [])).pipe(
    map((known): Capabilities => {
      const told = Object.entries(known).filter(
        ([name, { value }]) =>
          value !== undefined && (!names || names.includes(name as CapabilityName)),
      );
      return Object.fromEntries(told);
    }),
    // The link is gone, of which the failed read tells.
    catchError(() => EMPTY),
  );
