import { filter, mergeMap, throttleTime } from "rxjs";

import { isTapping } from "../../nfc/selectors";
import { ofType } from "../../operators/ofType";
import { oneAtATime, onePerTick } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { inBatches, isRefused, orNextTime, uploadsAtOnce } from "../../uploads";
import { trackingActions } from "../tracking";

const pauseMs = 5000;

/** Sends all events that wait, some time after a new one has come. */
export const sendEvents: Flow = (action$, state$, { behaviorTrackingClient, scheduler }) =>
  action$.pipe(
    ofType("USER_BEHAVIOR_TRACK_EVENT_ADD"),
    // A tap needs all that the phone can do.
    filter(() => !isTapping(state$.value)),
    throttleTime(pauseMs, scheduler, { leading: false, trailing: true }),
    oneAtATime(() => {
      const waiting = Object.values(state$.value.connectivity.tracking);
      const batches = inBatches(waiting, (event) => event.try);
      return onePerTick(batches, scheduler).pipe(
        mergeMap(
          (batch) =>
            behaviorTrackingClient.track(batch.map(({ try: _left, ...event }) => event)).pipe(
              mergeMap((results) =>
                results.map((result) =>
                  isRefused(result)
                    ? trackingActions.refused(result.data)
                    : trackingActions.accepted(result.data),
                ),
              ),
              orNextTime,
            ),
          uploadsAtOnce,
        ),
      );
    }),
  );
