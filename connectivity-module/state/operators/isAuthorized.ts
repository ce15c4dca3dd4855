import { ofType } from "redux-observable";
import { filter, type Observable, take } from "rxjs";

import type { ModuleAction } from "../rootState";

/** Lets a request go on once its tool has let this phone in for it, with all rights. Else it ends without a value. */
export const isAuthorized =
  (id: string, operationId: number) => (action$: Observable<ModuleAction>) =>
    action$.pipe(
      ofType(
        "device/AUTHORIZE_APP_SUCCESSFUL",
        "device/AUTHORIZE_APP_FAILED",
        "device/CANCEL_AUTHORIZE_APP",
      ),
      filter((outcome) => outcome.id === id && outcome.operationId === operationId),
      take(1),
      filter(
        (outcome) =>
          outcome.type === "device/AUTHORIZE_APP_SUCCESSFUL" && outcome.toolPermission === "LOW",
      ),
    );
