import { interval, map, merge, switchMap, take, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { authorizationActions } from "../authorization";
import { outcomeActions } from "../requests";

/** One tick fewer than there are seconds: the countdown stays at 1 until the outcome arrives. */
const eachSecondOf = (seconds: number) => interval(1000).pipe(take(seconds - 1));

/** Counts down the seconds left to press the button on the tool. */
export const countDown: ToolFlow = (action$) =>
  merge(
    action$.pipe(
      ofType("device/AUTHORIZE_APP"),
      switchMap(() =>
        eachSecondOf(10).pipe(
          takeUntil(
            action$.pipe(ofType("device/AUTHORIZE_APP_SUCCESSFUL", "device/AUTHORIZE_APP_FAILED")),
          ),
          map(authorizationActions.authorizeCountdown),
        ),
      ),
    ),
    action$.pipe(
      ofType("device/DEVICE_CAPABILITIES_WRITING"),
      switchMap(({ timeout = 0 }) =>
        eachSecondOf(timeout / 1000).pipe(
          takeUntil(
            action$.pipe(
              ofType(
                "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL",
                "device/DEVICE_CAPABILITIES_WRITE_FAILED",
              ),
            ),
          ),
          map(outcomeActions.writingCountdown),
        ),
      ),
    ),
  );
