import { mergeMap } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow, ModuleAction } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { devicesState } from "../selectors";

/**
 * Ends at a logout what still waits: for a tool to connect, or for the member to let the phone in. Otherwise the next
 * member would be kept waiting for that tool, or answer the question and change the tool without knowing it.
 */
export const cancelWaiting: Flow = (action$, state$) =>
  action$.pipe(
    ofType("external/LOGOUT"),
    mergeMap(() =>
      devicesState(state$.value).flatMap((tool): ModuleAction[] => {
        const { connecting, authorizeConfirming, authorizingFor } = tool._status ?? {};
        if (connecting) return [deviceActions.disconnectDevice(tool)("AUTO")];
        return authorizeConfirming
          ? [deviceActions.cancelAuthorize(tool)(authorizingFor?.operationId)]
          : [];
      }),
    ),
  );
