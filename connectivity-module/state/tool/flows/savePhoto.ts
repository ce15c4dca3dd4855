import { catchError, defer, map, mergeMap, of } from "rxjs";

import { Logger } from "#/connectivity-module/link/logger";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { appearanceActions } from "../appearance";

/** Keeps the member's photo of a tool as a file of the app. */
export const savePhoto: ToolFlow = (action$, _tool$, { fileWriter, now }) =>
  action$.pipe(
    ofType("UPDATE_DEVICE_IMAGE"),
    mergeMap(({ image: { data } }) => {
      const uri = `userTool${now().getTime()}.jpg`;
      return defer(() => fileWriter.writeFile(uri, data)).pipe(
        map(() => appearanceActions.saveDeviceImage({ uri })),
        catchError((error: unknown) => {
          Logger.debug("updateDeviceImageError: ", error);
          return of(appearanceActions.updateDeviceImageFailed(error));
        }),
      );
    }),
  );
