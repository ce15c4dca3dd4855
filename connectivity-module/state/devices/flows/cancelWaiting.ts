import { mergeMap } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { devicesState } from "../selectors";

/**
 * Takes back at a logout what still waits for the member to let the phone in. Otherwise the next member would answer the
 * question, and change the tool without knowing it.
 */
export const cancelWaiting: Flow = (action$, state$) =>
  action$.pipe(
    ofType("external/LOGOUT"),
    mergeMap(() =>
      devicesState(state$.value)
        .filter(({ _status }) => _status?.authorizeConfirming)
        .map((tool) =>
          deviceActions.cancelAuthorize(tool)(tool._status?.authorizingFor?.operationId),
        ),
    ),
  );
