import { delay, filter, map } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { commonActions } from "../common";

/** Shows the next queued modal once none is open. Of modals that arrive together, the last one shows first. */
export const showNextModal: Flow = (action$) =>
  action$.pipe(
    ofType("DISPLAY_MESSAGE_MODAL", "CLEAR_MESSAGE_MODAL"),
    filter((action) => action.type === "CLEAR_MESSAGE_MODAL" || !action.isPriorityDisplay),
    delay(0),
    map(() => commonActions.processModalMessage()),
  );
