import { type Observable, switchMap, takeUntil } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { ModuleAction } from "../../rootState";

/** Runs `work` from each connection of a tool until its link ends. */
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
