import { distinct, filter, map, switchMap } from "rxjs";

import { Category } from "../../cloud";
import { lookupDevice } from "../../devices/selectors";
import { authorizedByPress } from "../../operators/authorizedByPress";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { toDetail } from "../details";
import { trackedOf } from "../trackedActions";
import { trackingEventAdd } from "../tracking";

/** Tracks the events that follow from a single action. */
export const trackActions: Flow = (action$, state$, { now }) =>
  action$.pipe(
    map((action) => {
      const { value: state } = state$;
      const tracked = trackedOf(action, state);
      return tracked && trackingEventAdd(state, now().getTime(), tracked);
    }),
    filter((event) => event !== undefined),
  );

/** Tracks which parts of the usage tab the member views, each once every time that the tab is opened. */
export const trackUsageViews: Flow = (action$, state$, { now }) =>
  action$.pipe(
    ofType("tool/InfoPage/TAB_SWITCHED"),
    filter(({ index }) => index === 0),
    switchMap(() =>
      action$.pipe(
        ofType("tool/USAGE_DATA_VIEW"),
        distinct(({ viewpart }) => viewpart),
      ),
    ),
    map(({ id, viewpart }) => {
      const { value: state } = state$;
      const detail = toDetail(lookupDevice(id, state));
      const view = { category: Category.PAGE_VIEW, name: viewpart, detail };
      return trackingEventAdd(state, now().getTime(), view);
    }),
  );

export const trackAuthorizations: Flow = (action$, state$, { now }) =>
  authorizedByPress(action$).pipe(
    map((id) => {
      const { value: state } = state$;
      const detail = { ...toDetail(lookupDevice(id, state)) };
      const change = { category: Category.SETTINGS_CHANGE, name: "TOOL_ACCESS_TOKEN_ADD", detail };
      return trackingEventAdd(state, now().getTime(), change);
    }),
  );
