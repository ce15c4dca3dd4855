import { delay, filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { authorizationActions } from "../authorization";
import { isAuthorizedDevice } from "../selectors";

/**
 * Answers each write and reset: at once when the tool has let this phone in already, else the member is asked. The answer
 * comes a turn later, when the request waits for it.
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
    // Without a link nobody waits, and the question would come up at the next connection.
    filter(() => Boolean(tool$.value.connected)),
    map((request) =>
      isAuthorizedDevice(tool$.value)
        ? authorizationActions.appAuthorized("LOW", request.operationId)
        : authorizationActions.triggerAuthorize(false, false, request),
    ),
  );
