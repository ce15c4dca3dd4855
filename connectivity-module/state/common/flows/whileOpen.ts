import { filter, type Observable, retry, switchMap, takeUntil } from "rxjs";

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

/** Asks the phone again after each time that it could not say. */
export const untilAnswered = <Answer>(answer$: Observable<Answer>): Observable<Answer> =>
  answer$.pipe(retry({ delay: 2000 }));

/** Whenever the member comes to the tools, from elsewhere in the app or from the phone's settings. */
export const returns = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("UPDATE_APP_STATE"),
    filter(({ state }) => state === "active"),
  );
