import { concat, EMPTY, filter, map, mergeMap, of } from "rxjs";

import { AppType } from "#/connectivity-module/host/host";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";
import { isUserLoggedIn } from "../selectors";
import { untilLogout, whileOpen } from "./whileOpen";

const {
  displayLoadingModal,
  clearLoadingModal,
  checkServiceCrewPermissionResult,
  getLockDisabledToolsSuccessful,
} = commonActions;

/** Only members of a service crew may use the service crews' app. */
export const checkServiceCrew: Flow = (action$, _state$, { api, config }) =>
  whileOpen(action$, () =>
    config().appType === AppType.SELLER_APP
      ? concat(
          of(displayLoadingModal("modal.loading.default")),
          api.checkServiceCrewPermission().pipe(map(checkServiceCrewPermissionResult)),
          of(clearLoadingModal()),
        )
      : EMPTY,
  );

export const fetchLockDisabledTools: Flow = (action$, state$, { api }) =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    filter(() => isUserLoggedIn(state$.value)),
    mergeMap(() => api.getLockDisabledTools().pipe(untilLogout(action$))),
    map(getLockDisabledToolsSuccessful),
  );
