import { groupBy, map, mergeMap, type Observable } from "rxjs";

import type { ModuleAction } from "../rootState";
import { ofType } from "./ofType";
import { bufferedActionsInTime } from "./timing";

/**
 * The ids of tools that have let this phone in because a member has pressed their button, of which the countdown tells:
 * tools that know the phone let it in at once.
 */
export const authorizedByPress = (action$: Observable<ModuleAction>): Observable<string> =>
  action$.pipe(
    ofType("device/AUTHORIZE_APP_SUCCESSFUL", "device/AUTHORIZE_APP_COUNTDOWN"),
    groupBy(({ id }) => id),
    mergeMap((ofTool$) =>
      ofTool$.pipe(
        bufferedActionsInTime(
          2000,
          "device/AUTHORIZE_APP_SUCCESSFUL",
          "device/AUTHORIZE_APP_COUNTDOWN",
        ),
        map(() => ofTool$.key),
      ),
    ),
  );
