import { ofType } from "redux-observable";
import { type Observable, switchMap, takeUntil } from "rxjs";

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
