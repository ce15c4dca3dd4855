import { distinctUntilChanged, filter, map, tap } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { requestingBLEPermission, requestingLocationPermission } from "../selectors";
import { whileOpen } from "./whileOpen";

/** Whether somebody looks at the app. The checks of the phone begin with the first answer. */
export const followAppState: Flow = (action$, state$, { appStateClient$, platform }) =>
  whileOpen(action$, () =>
    appStateClient$.pipe(
      // An Android phone's question over the app counts as background; its answer comes by itself.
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
