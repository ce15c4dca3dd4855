import { delay, filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";

/** Shows a waiting modal once there is room. Those that come together all wait first, so the last of them shows. */
export const showNextModal: Flow = (action$) =>
  action$.pipe(
    ofType("DISPLAY_MESSAGE_MODAL", "CLEAR_MESSAGE_MODAL"),
    filter((action) => action.type === "CLEAR_MESSAGE_MODAL" || !action.isPriorityDisplay),
    delay(0),
    map(() => commonActions.processModalMessage()),
  );
