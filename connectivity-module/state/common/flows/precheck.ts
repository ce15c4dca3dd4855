import { concat, mergeMap, type Observable, of } from "rxjs";

import type { ModuleTextKey } from "../../../host/texts";
import type { Environment } from "../../environment";
import { ofType } from "../../operators/ofType";
import type { ConnectivityRootState, Flow, ModuleAction } from "../../rootState";
import { commonActions, type PrecheckForAction } from "../common";
import { failureBanner } from "../failureBanner";
import { isNetworkConnected, loginState, selectLockDisabledTools } from "../selectors";

const offline = "messageBanner.maintenanceReminder.networkTimeout";
const lockDisabled = "messageBanner.contactToolAdmin";

function check(
  { successAction, failedAction, config = {} }: PrecheckForAction,
  state: ConnectivityRootState,
  { api, I18n }: Environment,
): Observable<ModuleAction> {
  const { checkLogin = true, checkNetwork = true, checkToolLockAdmin } = config;
  const refuse = (reason: ModuleAction) => (failedAction ? [reason, failedAction] : [reason]);
  const refuseWith = (text: ModuleTextKey) => refuse(failureBanner(I18n, text));

  if (checkLogin && !loginState(state))
    return of(...refuse(commonActions.sendModalMessageId("loginRequired")));
  if (checkNetwork && !isNetworkConnected(state)) return of(...refuseWith(offline));

  const ptId = checkToolLockAdmin?.id?.toUpperCase();
  if (!ptId) return of(successAction);
  const answer = (disabled: readonly { ptId: string }[]) =>
    disabled.some((tool) => tool.ptId === ptId) ? refuseWith(lockDisabled) : [successAction];

  const known = selectLockDisabledTools(state);
  if (known) return of(...answer(known));
  return concat(
    of(commonActions.precheckForActionStart()),
    api
      .getLockDisabledTools()
      .pipe(
        mergeMap((fetched) =>
          fetched
            ? [...answer(fetched), commonActions.getLockDisabledToolsSuccessful(fetched)]
            : refuseWith(offline),
        ),
      ),
    of(commonActions.precheckForActionEnd()),
  );
}

/** Does something only if the member may, and else tells why not. */
export const precheck: Flow = (action$, state$, environment) =>
  action$.pipe(
    ofType("PRE_CHECK_FOR_ACTION"),
    mergeMap((request) => check(request, state$.value, environment)),
  );
