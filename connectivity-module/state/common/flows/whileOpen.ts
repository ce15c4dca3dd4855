import { filter, type Observable, switchMap, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** Does something from each time that the module opens until it is left. */
export const whileOpen = <Value>(
  action$: Observable<ModuleAction>,
  work: () => Observable<Value>,
): Observable<Value> =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    switchMap(() => work().pipe(takeUntil(action$.pipe(ofType("LEAVE_CONNECTIVITY"))))),
  );

/** Whenever the member comes to the tools, from elsewhere in the app or from the phone's settings. */
export const returns = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("UPDATE_APP_STATE"),
    filter(({ state }) => state === "active"),
  );
