import {
  filter,
  type MonoTypeOperatorFunction,
  type Observable,
  retry,
  switchMap,
  takeUntil,
} from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** Runs `work` during each visit to the module. */
export const whileOpen = <Value>(
  action$: Observable<ModuleAction>,
  work: () => Observable<Value>,
): Observable<Value> =>
  action$.pipe(
    ofType("ENTER_CONNECTIVITY"),
    switchMap(() => work().pipe(takeUntil(action$.pipe(ofType("LEAVE_CONNECTIVITY"))))),
  );

/** Drops answers that concern the member who has logged out. */
export const untilLogout = <Answer>(
  action$: Observable<ModuleAction>,
): MonoTypeOperatorFunction<Answer> => takeUntil(action$.pipe(ofType("external/LOGOUT")));

/** Asks the phone again until it can answer. */
export const untilAnswered = <Answer>(answer$: Observable<Answer>): Observable<Answer> =>
  answer$.pipe(retry({ delay: 2000 }));

/** Emits whenever the member comes to the module, from elsewhere in the app or from the phone's settings. */
export const returns = (action$: Observable<ModuleAction>) =>
  action$.pipe(
    ofType("UPDATE_APP_STATE"),
    filter(({ state }) => state === "active"),
  );
