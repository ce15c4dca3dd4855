import { catchError, concat, defer, EMPTY, map, mergeMap, of } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { authorizationActions } from "../authorization";

const { validateAuthorization, appAuthorized, validateAuthorizationError } = authorizationActions;

/** Sends the access token at each connection to a tool that has given this phone access before. */
export const checkToken: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/CONNECTED_TO_DEVICE"),
    mergeMap(() => {
      const { id, authorized, accessToken } = tool$.value;
      if (!authorized || accessToken === undefined) return EMPTY;
      return concat(
        of(validateAuthorization()),
        defer(() => sdkRx.validateForLowRestriction(id, accessToken)).pipe(
          map((toolPermission) => appAuthorized(toolPermission)),
          catchError((error: unknown) => {
            Logger.warn("validateAccessTokenError: ", error);
            return of(validateAuthorizationError());
          }),
        ),
      );
    }),
  );
