import { ofType } from "redux-observable";
import { groupBy, mergeMap } from "rxjs";

import { lookupDevice } from "../devices/selectors";
import type { Environment } from "../environment";
import { combineFlows } from "../operators/combineFlows";
import { bufferedActionsInTime, fireAndForget } from "../operators/timing";
import type { Flow } from "../rootState";
import { eventsOf, viewsOf } from "./countedNames";

// They only look on.

/** In Vietnam nobody is counted. */
const isCounted = ({ config }: Environment): boolean => config().country !== "VN";

const countViewsAndEvents: Flow = (action$, state$, environment) =>
  action$.pipe(
    fireAndForget((action) => {
      const { value: state } = state$;
      const tool = "id" in action && action.id ? lookupDevice(action.id, state) : undefined;
      const views = viewsOf(action, { tool, state });
      const events = eventsOf(action, { tool, state });
      if (views.length + events.length === 0 || !isCounted(environment)) return;
      const category = "id" in action ? (tool?.toolName ?? "") : "Connected Tools Page";
      for (const view of views) environment.analyticsClient.trackView(view);
      for (const event of events) environment.analyticsClient.trackEvent(event, { category });
    }),
  );

/** The countdown tells that a member has pressed the tool's button: tools that know the phone let it in at once. */
const countAuthorizations: Flow = (action$, state$, environment) =>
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
        fireAndForget(() => {
          if (!isCounted(environment)) return;
          const category = lookupDevice(ofTool$.key, state$.value)?.toolName ?? "";
          environment.analyticsClient.trackEvent("tool_authorized", { category });
        }),
      ),
    ),
  );

export const analyticsFlows = combineFlows(countViewsAndEvents, countAuthorizations);
