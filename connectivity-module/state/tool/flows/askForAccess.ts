import { delay, filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { authorizationActions } from "../authorization";
import { isAuthorizedDevice } from "../selectors";

/**
 * Authorises each write and reset: without a question if this phone has access already, else by asking the member. The
 * delay of one turn lets the request start listening for the answer first.
 */
export const askForAccess: ToolFlow = (action$, tool$) =>
  action$.pipe(
    ofType(
      "device/DEVICE_CAPABILITIES_WRITING",
      "device/RESET_FACTORY",
      "device/RESET_REMINDER_CURRENT_VALUE",
      "device/RESET_REST_REMINDER",
      "device/RESET_ELV_REMINDER",
    ),
    delay(0),
    // Without a link the request has failed already, and the question would come up at the next connection.
    filter(() => Boolean(tool$.value.connected)),
    map((request) =>
      isAuthorizedDevice(tool$.value)
        ? authorizationActions.appAuthorized("LOW", request.operationId)
        : authorizationActions.triggerAuthorize(false, false, request),
    ),
  );
