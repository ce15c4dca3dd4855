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

import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";
import { NotConnected } from "#/connectivity-module/vocabulary/errors";

import { commonActions } from "../../common/common";
import { isAuthorized } from "../../operators/isAuthorized";
import type { Flow, ModuleAction } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { lookupDevice } from "../selectors";

/** A request that has ended before its tool had done it. The member knows why, or has wanted it so. */
export class RequestDropped extends Error {}

interface Work {
  ask: (accessToken: number) => Observable<ModuleAction>;
  fail: (error: unknown) => ModuleAction;
  /** What is read back after a failure, as only the tool's answer may have been lost. Everything if not given. */
  changes?: readonly CapabilityName[];
  /** Whatever comes here takes the place of the request. */
  replaced$?: Observable<unknown>;
}

/** Has a tool do what it does only for a phone that it has let in. However that goes, it ends with an action. */
export const carryOut = (
  { id, operationId }: { id: string; operationId: number },
  { ask, fail, changes, replaced$ = NEVER }: Work,
  ...[action$, state$, { I18n }]: Parameters<Flow>
): Observable<ModuleAction> => {
  const tool = lookupDevice(id, state$.value);
  if (!tool) return EMPTY;
  let isAsked = false;
  return defer(() => {
    const { connected, accessToken } = tool;
    if (!connected || accessToken === undefined) throw new NotConnected();
    return action$.pipe(
      isAuthorized(id, operationId),
      mergeMap(() => {
        isAsked = true;
        return ask(accessToken);
      }),
    );
  }).pipe(
    takeUntil(replaced$),
    throwIfEmpty(() => new RequestDropped()),
    catchError((error: unknown) => {
      const readBack = isAsked ? [deviceActions.readBack({ id })(changes)] : [];
      if (error instanceof RequestDropped) return [fail(error), ...readBack];
      const title = I18n.tc("modal.transferError.title");
      const body = I18n.tc("modal.transferError.content");
      return [commonActions.sendModalMessage("error", title, body), fail(error), ...readBack];
    }),
  );
};
