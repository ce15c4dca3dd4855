import { type MonoTypeOperatorFunction, type Observable, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/**
 * Cancels a request when the journal page closes. A late answer would fill the state that the page has just cleared.
 */
export const whileShown = <Answer>(
  action$: Observable<ModuleAction>,
): MonoTypeOperatorFunction<Answer> => takeUntil(action$.pipe(ofType("tool/JournalPage/UNMOUNT")));
