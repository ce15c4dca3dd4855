import { catchError, concat, defer, EMPTY, map, mergeMap, switchMap, timer } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { readingActions } from "../readings";
import { getUnansweredNames } from "../selectors";
import { answered } from "./answered";
import { whileConnected } from "./whileConnected";

const pausesMs = [2000, 4000, 8000, 16_000, 32_000];
/** Kept short, since whatever the member does with the tool has to wait until this read has ended. */
const timeout = 3000;

/** Retries the values that a tool did not answer, a few times and in the background: it may only have been busy. */
export const askAgain: ToolFlow = (action$, tool$, { sdkRx }) => {
  const ask = defer(() => {
    const { id, capabilities } = tool$.value;
    const names = getUnansweredNames(capabilities);
    if (names.length === 0) return EMPTY;
    const askedAt = Date.now();
    return sdkRx
      .readCapabilities(id, names, { timeout })
      .pipe(catchError(() => answered(sdkRx, id, names, askedAt)));
  });
  return whileConnected(action$, () =>
    action$.pipe(
      ofType("device/DEVICE_CAPABILITIES_UNANSWERED"),
      switchMap(() => concat(...pausesMs.map((ms) => timer(ms).pipe(mergeMap(() => ask))))),
      map(readingActions.deviceDataLogsForCapabilitiesReadSuccessful),
    ),
  );
};
