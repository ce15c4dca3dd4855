import { filter, type Observable, take, takeWhile, tap } from "rxjs";

import { NotAuthorized } from "../../vocabulary/errors";
import type { ModuleAction } from "../rootState";
import { ofType } from "./ofType";

/**
 * Lets a request go on once its tool has let this phone in for it. Ends without a value when the member or the tool does
 * not want that, or the link is lost, and fails when the tool grants too little.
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
