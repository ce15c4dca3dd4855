import { catchError, map, mergeMap, of } from "rxjs";

import { Logger } from "../../../link/logger";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { whileOpen } from "./whileOpen";

const { checkLocationAvailabilityResult, locationAvailabilityChanged } = commonActions;

export const checkLocation: Flow = (action$, _state$, { systemSettingClient }) =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    mergeMap(() =>
      systemSettingClient.checkLocationAvailability().pipe(catchError(() => of(false))),
    ),
    map(checkLocationAvailabilityResult),
  );

export const followLocation: Flow = (action$, _state$, { systemSettingClient }) =>
  whileOpen(action$, () => {
    Logger.debug("observeLocationAvailabilityChange");
    return systemSettingClient.locationAvailabilityChange$.pipe(map(locationAvailabilityChanged));
  });
