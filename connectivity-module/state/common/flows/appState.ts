import { distinctUntilChanged, filter, map, tap } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { requestingBLEPermission, requestingLocationPermission } from "../selectors";
import { whileOpen } from "./whileOpen";

/** Follows whether the app is in the foreground. The first report of a visit also starts the permission checks. */
export const followAppState: Flow = (action$, state$, { appStateClient$, platform }) =>
  whileOpen(action$, () =>
    appStateClient$.pipe(
      // Android reports the background while a permission dialog covers the app. Closing it must not count as a return.
      filter(
        () => !requestingLocationPermission(state$.value) && !requestingBLEPermission(state$.value),
      ),
      distinctUntilChanged(),
      tap((appState) => {
        Logger.debug("app state changed to:", appState);
        Logger.debug("platformVersion: ", platform.osVersion);
      }),
      map(commonActions.updateAppState),
    ),
  );
