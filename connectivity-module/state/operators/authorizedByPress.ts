import { groupBy, map, mergeMap, type Observable } from "rxjs";

import type { ModuleAction } from "../rootState";
import { ofType } from "./ofType";
import { bufferedActionsInTime } from "./timing";

/**
 * Emits the ids of tools that have given this phone access because the member pressed their button. Only then is there
 * a countdown: tools that already know the phone give it access at once.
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
