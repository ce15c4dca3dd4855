import { catchError, defer, EMPTY, mergeMap, of } from "rxjs";

import { isLinkLost, NotConnected } from "#/connectivity-module/vocabulary/errors";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { displayToolName, isAuthorizedDevice } from "../../tool/selectors";
import { lookupDevice } from "../selectors";

/** Asks a tool to give this phone access, which the member confirms with the tool's button. */
export const authorize: Flow = (action$, state$, { sdkRx, config, I18n: { tc } }) => {
  const press$ = action$.pipe(ofType("SIMULATE_USER_HMI_ACTION"));
  const done = () =>
    commonActions.displayMessageBanner({
      message: tc("modal.appAuthorization.success"),
      type: "success",
      timeout: 3000,
    });
  const notLetIn = () =>
    commonActions.sendModalMessage(
      "error",
      tc("modal.appAuthorization.timeout"),
      tc("modal.appAuthorization.timeoutMessage"),
    );

  return action$.pipe(
    ofType("device/AUTHORIZE_APP"),
    mergeMap((request) => {
      const { id, operationId } = request;
      const tool = lookupDevice(id, state$.value);
      if (!tool) return EMPTY;
      const { accessToken, _status } = tool;
      return defer(() => {
        if (isAuthorizedDevice(tool)) return of("LOW" as const);
        if (accessToken === undefined) throw new NotConnected();
        const simulated$ = config().env === "prod" ? null : press$;
        return sdkRx.requestForLowRestriction(id, accessToken, simulated$);
      }).pipe(
        mergeMap((level) => {
          const letIn = deviceActions.appAuthorized(request)(level, operationId);
          if (level === "LOW") return _status?.authorizeNeedFeedback ? [letIn, done()] : [letIn];
          // A request that waits for this access reports the failure itself.
          return operationId === undefined ? [letIn, notLetIn()] : [letIn];
        }),
        catchError((error: unknown) => [
          deviceActions.appAuthorizeFailed(request)(error, operationId),
          isLinkLost(error)
            ? commonActions.sendModalMessage(
                "error",
                displayToolName(tool),
                tc("modal.autoDisconnect.content"),
              )
            : notLetIn(),
        ]),
      );
    }),
  );
};
