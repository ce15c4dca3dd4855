import { map } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { untilAnswered, whileOpen } from "./whileOpen";

const { checkLocationAvailabilityResult, locationAvailabilityChanged } = commonActions;

export const checkLocation: Flow = (action$, _state$, { systemSettingClient }) =>
  whileOpen(action$, () =>
    systemSettingClient
      .checkLocationAvailability()
      .pipe(untilAnswered, map(checkLocationAvailabilityResult)),
  );

export const followLocation: Flow = (action$, _state$, { systemSettingClient }) =>
  whileOpen(action$, () => {
    Logger.debug("observeLocationAvailabilityChange");
    return systemSettingClient.locationAvailabilityChange$.pipe(map(locationAvailabilityChanged));
  });
