import { filter, type Observable } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** Each time that the tools' cloud has been found to answer. */
export const cloudReached = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("UPDATE_REACHABILITY"),
    filter(({ state: isReached }) => isReached),
  );
