import { catchError, EMPTY, filter, map, mergeMap, of, retry, switchMap } from "rxjs";

import { ofType } from "../../operators/ofType";
import { selectOnAction } from "../../operators/selectOnAction";
import { intervalRun } from "../../operators/timing";
import type { ConnectivityRootState, Flow } from "../../rootState";
import { commonActions } from "../common";
import {
  appState,
  fineLocationPermission,
  isLocationPermissionGranted,
  locationAvailable,
} from "../selectors";
import { whileOpen } from "./whileOpen";

const { observeGeolocation, stopObserveGeolocation, updateGeolocation, updateGPSGeolocation } =
  commonActions;

const everyMs = 300_000;
const retries = { count: 3, delay: 10_000 };
const preciseWithinMs = 20_000;

const canBeHad = (state: ConnectivityRootState): boolean =>
  appState(state) === "active" && locationAvailable(state) && isLocationPermissionGranted(state);

export const decideOnPosition: Flow = (action$, state$) =>
  whileOpen(action$, () =>
    selectOnAction(action$, state$, canBeHad).pipe(
      map((isWanted) => (isWanted ? observeGeolocation() : stopObserveGeolocation())),
    ),
  );

/** A coarse position is quick and nearly always available. */
export const pollPosition: Flow = (action$, _state$, { systemSettingClient }) =>
  action$.pipe(
    ofType("OBSERVE_GEOLOCATION", "STOP_OBSERVE_GEOLOCATION", "LEAVE_CONNECTIVITY"),
    switchMap(({ type }) =>
      type === "OBSERVE_GEOLOCATION"
        ? intervalRun(
            () =>
              systemSettingClient.getCurrentPosition().pipe(
                retry(retries),
                catchError(() => of(null)),
              ),
            everyMs,
          )
        : EMPTY,
    ),
    map(updateGeolocation),
  );

/** Asks for a precise position after each coarse one, if the member allows that. */
export const refinePosition: Flow = (action$, state$, { systemSettingClient }) =>
  action$.pipe(
    ofType("UPDATE_GEOLOCATION"),
    filter(() => fineLocationPermission(state$.value) === "GRANTED"),
    mergeMap(() =>
      systemSettingClient.getCurrentPosition(true, preciseWithinMs).pipe(catchError(() => EMPTY)),
    ),
    map(updateGPSGeolocation),
  );
