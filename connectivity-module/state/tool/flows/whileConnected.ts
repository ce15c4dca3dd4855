import { type Observable, switchMap, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** Does something from each connection of a tool to the end of its link. */
export const whileConnected = <Value>(
  action$: Observable<ModuleAction>,
  work: () => Observable<Value>,
): Observable<Value> =>
  action$.pipe(
    ofType("device/CONNECTED_TO_DEVICE"),
    switchMap(() =>
      work().pipe(takeUntil(action$.pipe(ofType("device/DISCONNECTED_FROM_DEVICE")))),
    ),
  );
