import { type MonoTypeOperatorFunction, type Observable, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** What the page has asked for ends with it. An answer after that would fill the emptied slice again. */
export const whileShown = <Answer>(
  action$: Observable<ModuleAction>,
): MonoTypeOperatorFunction<Answer> => takeUntil(action$.pipe(ofType("tool/JournalPage/UNMOUNT")));
