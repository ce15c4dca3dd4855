import { filter, type Observable, take, takeWhile, tap } from "rxjs";

import { NotAuthorized } from "../../vocabulary/errors";
import type { ModuleAction } from "../rootState";
import { ofType } from "./ofType";

/**
 * Emits once the tool has given this phone access for the request. Ends without a value if the member or the tool
 * refuses, or if the connection ends. Fails if the tool grants too few rights.
 */
export const isAuthorized =
  (id: string, operationId: number) => (action$: Observable<ModuleAction>) =>
    action$.pipe(
      ofType(
        "device/AUTHORIZE_APP_SUCCESSFUL",
        "device/AUTHORIZE_APP_FAILED",
        "device/CANCEL_AUTHORIZE_APP",
        "device/DISCONNECTED_FROM_DEVICE",
      ),
      filter(
        (outcome) =>
          outcome.id === id &&
          (outcome.type === "device/DISCONNECTED_FROM_DEVICE" ||
            outcome.operationId === operationId),
      ),
      take(1),
      takeWhile((outcome) => outcome.type === "device/AUTHORIZE_APP_SUCCESSFUL"),
      tap(({ toolPermission }) => {
        if (toolPermission !== "LOW") throw new NotAuthorized(`The tool grants ${toolPermission}`);
      }),
    );
