import { concat, map, merge, mergeMap, type Observable, of, take } from "rxjs";

import type { ModuleTextKey } from "#/connectivity-module/host/texts";

import { cloudReached } from "../../iot/flows/cloudReached";
import { ofType } from "../../operators/ofType";
import type { Flow, ModuleAction } from "../../rootState";
import { commonActions, type PrecheckForAction } from "../common";
import { failureBanner } from "../failureBanner";
import { isNetworkConnected, loginState, selectLockDisabledTools } from "../selectors";
import { untilLogout } from "./whileOpen";

const offline = "messageBanner.maintenanceReminder.networkTimeout";
const lockDisabled = "messageBanner.contactToolAdmin";

function check(
  { successAction, failedAction, config = {} }: PrecheckForAction,
  ...[action$, { value: state }, { api, config: moduleConfig, I18n }]: Parameters<Flow>
): Observable<ModuleAction> {
  const { checkLogin = true, checkNetwork = true, checkToolLockAdmin } = config;
  const refuse = (reason: ModuleAction) => (failedAction ? [reason, failedAction] : [reason]);
  const refuseWith = (text: ModuleTextKey) => refuse(failureBanner(I18n, text));
  const asking = (answer$: Observable<ModuleAction>) =>
    concat(
      of(commonActions.precheckForActionStart()),
      answer$.pipe(untilLogout(action$)),
      of(commonActions.precheckForActionEnd()),
    );

  if (checkLogin && !loginState(state))
    return of(...refuse(commonActions.sendModalMessageId("loginRequired")));
  // A country without a cloud has no list of disabled locks either.
  if (moduleConfig().iotBaseUrl === undefined) return of(successAction);

  const ptId = checkToolLockAdmin?.id?.toUpperCase();
  const answer = (disabled: readonly { ptId: string }[] = []) =>
    disabled.some((tool) => tool.ptId === ptId) ? refuseWith(lockDisabled) : [successAction];

  const known = selectLockDisabledTools(state);
  const isAnswerKnown = !ptId || known !== undefined;
  const answer$ = isAnswerKnown
    ? of(...answer(known))
    : api
        .getLockDisabledTools()
        .pipe(
          mergeMap((fetched) =>
            fetched
              ? [...answer(fetched), commonActions.getLockDisabledToolsSuccessful(fetched)]
              : refuseWith(offline),
          ),
        );
  if (!checkNetwork || isNetworkConnected(state)) return isAnswerKnown ? answer$ : asking(answer$);
  // The cloud may not have been asked yet, or may be reachable again by now.
  return asking(
    merge(api.getServiceStatus(), cloudReached(action$).pipe(map(() => true))).pipe(
      take(1),
      mergeMap((isReady) =>
        concat(
          of(commonActions.updateReachabilityState(isReady)),
          isReady ? answer$ : refuseWith(offline),
        ),
      ),
    ),
  );
}

export const precheck: Flow = (action$, ...surroundings) =>
  action$.pipe(
    ofType("PRE_CHECK_FOR_ACTION"),
    mergeMap((request) => check(request, action$, ...surroundings)),
  );
