import { mergeMap, throttleTime } from "rxjs";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { connectionActions } from "../connection";

/** The switch on a tool's page. */
export const followConnectionSwitch: ToolFlow = (action$, _tool$, { I18n: { tc } }) =>
  action$.pipe(
    ofType("tool/DetailPage/CONNECTION_TOGGLED"),
    throttleTime(500),
    mergeMap(({ value: toConnected }) =>
      toConnected
        ? [connectionActions.connectDevice()]
        : [
            connectionActions.disconnectDevice("MANUAL"),
            commonActions.sendModalMessage(
              "error",
              tc("modal.disconnect"),
              tc("modal.connection.disconnected"),
            ),
          ],
    ),
  );
