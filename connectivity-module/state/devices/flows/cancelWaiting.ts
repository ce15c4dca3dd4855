import { mergeMap } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { devicesState } from "../selectors";

/**
 * Cancels the writes and resets that wait for the member to let the phone in. After a logout somebody else would answer
 * that question, and change the tool without knowing it.
 */
export const cancelWaiting: Flow = (action$, state$) =>
  action$.pipe(
    ofType("external/LOGOUT"),
    mergeMap(() =>
      devicesState(state$.value).flatMap((tool) => {
        const { authorizeConfirming, authorizingFor } = tool._status ?? {};
        return authorizeConfirming && authorizingFor
          ? deviceActions.cancelAuthorize(tool)(authorizingFor.operationId)
          : [];
      }),
    ),
  );
