import { catchError, defer, mergeMap, of } from "rxjs";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { connectionActions } from "../connection";

/** Closes the link when the member asks for it. */
export const disconnect: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/DISCONNECT_DEVICE"),
    mergeMap(({ messageBanner }) =>
      defer(() => sdkRx.disconnect(tool$.value.id)).pipe(
        // The link may have been lost a moment before. The tool is disconnected then, too.
        catchError(() => of(undefined)),
        mergeMap(() => [
          connectionActions.disconnectedFromDevice("MANUAL"),
          ...(messageBanner ? [commonActions.displayMessageBanner(messageBanner)] : []),
        ]),
      ),
    ),
  );
