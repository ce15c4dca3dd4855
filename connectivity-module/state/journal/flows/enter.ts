import { catchError, concat, EMPTY, map, mergeMap, of } from "rxjs";

import { commonActions } from "../../common/common";
import { failureBanner } from "../../common/failureBanner";
import { untilLogout } from "../../common/flows/whileOpen";
import { lookupDevice } from "../../devices/selectors";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { selectToolUuid } from "../../tool/selectors";
import { journalActions } from "../journal";
import { journalOf } from "../selectors";
import { fetchHours } from "./fetchHours";

const { displayLoadingModal, clearLoadingModal, navigateToPage } = commonActions;
const {
  enterJournalPrecheck,
  enterJournalPrecheckFailed,
  getToolActivitySuccess,
  getToolActivityFailed,
} = journalActions;

/** Fetches the hours before the page opens, as the phone has no copy of them. */
export const enterJournal: Flow = (action$, state$, { api }) =>
  action$.pipe(
    ofType("journal/ENTER_JOURNAL_TAPPED"),
    mergeMap(({ id }) => {
      const tool = lookupDevice(id, state$.value);
      if (!tool) return EMPTY;
      const { ptId } = tool;
      return concat(
        of(displayLoadingModal("modal.loading.default")),
        fetchHours(api, ptId, selectToolUuid(tool) ?? "").pipe(
          mergeMap((hours) => [
            getToolActivitySuccess(ptId, hours),
            enterJournalPrecheck(ptId, id),
          ]),
          catchError((error: unknown) => of(getToolActivityFailed(ptId, id, error))),
          untilLogout(action$),
        ),
        of(clearLoadingModal()),
      );
    }),
  );

/** A report needs an hour to start with and another one to end with. */
export const checkActivity: Flow = (action$, state$, { I18n }) =>
  action$.pipe(
    ofType("journal/ENTER_JOURNAL_PRECHECK"),
    mergeMap(({ ptid, id }) => {
      const { activityHourly = [] } = journalOf(state$.value, ptid);
      return activityHourly.length >= 2
        ? [navigateToPage("toolJournalPage", { id })]
        : [
            failureBanner(I18n, "messageBanner.journal.loadInsufficientData"),
            enterJournalPrecheckFailed(ptid, id, new Error("Insufficient data")),
          ];
    }),
  );

export const tellFailedActivity: Flow = (action$, _state$, { I18n }) =>
  action$.pipe(
    ofType("journal/GET_TOOL_ACTIVITY_FAILED"),
    map(() => failureBanner(I18n, "messageBanner.journal.loadFailed")),
  );
