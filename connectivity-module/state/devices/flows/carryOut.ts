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

/** The request was refused, cancelled, replaced or cut off. It shows no message, as the member knows already. */
export class RequestDropped extends Error {}

interface Work {
  ask: (accessToken: number) => Observable<ModuleAction>;
  fail: (error: unknown) => ModuleAction;
  /** What to read back after a failure, since the tool may have made the change all the same. Everything by default. */
  changes?: readonly CapabilityName[];
  /** A newer request that arrives here cancels this one. */
  replaced$?: Observable<unknown>;
}

/** Carries out a request once the tool has given this phone access for it. Sends an action for any outcome. */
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
