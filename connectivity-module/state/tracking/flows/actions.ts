import { ofType } from "redux-observable";
import { distinct, filter, groupBy, map, mergeMap, switchMap } from "rxjs";

import { Category } from "../../cloud";
import { lookupDevice } from "../../devices/selectors";
import { bufferedActionsInTime } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { toDetail } from "../details";
import { trackedOf } from "../trackedActions";
import { trackingEventAdd } from "../tracking";

/** What one action alone tells. */
export const trackActions: Flow = (action$, state$, { now }) =>
  action$.pipe(
    mergeMap((action) => {
      const { value: state } = state$;
      const tracked = trackedOf(action, state);
      return tracked ? [trackingEventAdd(state, now().getTime(), tracked)] : [];
    }),
  );

/** The parts of a tool's usage, each once for every time that their tab is opened. */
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

/** The countdown tells that a member has pressed the tool's button: tools that know the phone let it in at once. */
export const trackAuthorizations: Flow = (action$, state$, { now }) =>
  action$.pipe(
    ofType("device/AUTHORIZE_APP_SUCCESSFUL", "device/AUTHORIZE_APP_COUNTDOWN"),
    groupBy(({ id }) => id),
    mergeMap((ofTool$) =>
      ofTool$.pipe(
        bufferedActionsInTime(
          2000,
          "device/AUTHORIZE_APP_SUCCESSFUL",
          "device/AUTHORIZE_APP_COUNTDOWN",
        ),
        map(() => {
          const { value: state } = state$;
          const detail = { ...toDetail(lookupDevice(ofTool$.key, state)) };
          const name = "TOOL_ACCESS_TOKEN_ADD";
          const change = { category: Category.SETTINGS_CHANGE, name, detail };
          return trackingEventAdd(state, now().getTime(), change);
        }),
      ),
    ),
  );
