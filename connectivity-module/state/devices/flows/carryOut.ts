import {
  catchError,
  defer,
  EMPTY,
  mergeMap,
  NEVER,
  type Observable,
  takeUntil,
  throwIfEmpty,
} from "rxjs";

import { NotConnected } from "#/connectivity-module/vocabulary/errors";

import { commonActions } from "../../common/common";
import { isAuthorized } from "../../operators/isAuthorized";
import type { Flow, ModuleAction } from "../../rootState";
import { lookupDevice } from "../selectors";

/** A request that has ended before its tool had done it. The member knows why, or has wanted it so. */
export class RequestDropped extends Error {}

interface Work {
  ask: (accessToken: number) => Observable<ModuleAction>;
  fail: (error: unknown) => ModuleAction;
  /** Whatever comes here takes the place of the request. */
  replaced$?: Observable<unknown>;
}

/** Has a tool do what it does only for a phone that it has let in. However that goes, it ends with an action. */
export const carryOut = (
  { id, operationId }: { id: string; operationId: number },
  { ask, fail, replaced$ = NEVER }: Work,
  ...[action$, state$, { I18n }]: Parameters<Flow>
): Observable<ModuleAction> => {
  const tool = lookupDevice(id, state$.value);
  if (!tool) return EMPTY;
  return defer(() => {
    const { connected, accessToken } = tool;
    if (!connected || accessToken === undefined) throw new NotConnected();
    return action$.pipe(
      isAuthorized(id, operationId),
      mergeMap(() => ask(accessToken)),
    );
  }).pipe(
    takeUntil(replaced$),
    throwIfEmpty(() => new RequestDropped()),
    catchError((error: unknown) => {
      if (error instanceof RequestDropped) return [fail(error)];
      const title = I18n.tc("modal.transferError.title");
      const body = I18n.tc("modal.transferError.content");
      return [commonActions.sendModalMessage("error", title, body), fail(error)];
    }),
  );
};
