import { lookupDevice } from "../devices/selectors";
import type { Environment } from "../environment";
import { authorizedByPress } from "../operators/authorizedByPress";
import { combineFlows } from "../operators/combineFlows";
import { fireAndForget } from "../operators/timing";
import type { Flow } from "../rootState";
import { eventsOf, viewsOf } from "./countedNames";

// These flows send no actions.

/** There are no analytics in Vietnam. */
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

const countAuthorizations: Flow = (action$, state$, environment) =>
  authorizedByPress(action$).pipe(
    fireAndForget((id) => {
      if (!isCounted(environment)) return;
      const category = lookupDevice(id, state$.value)?.toolName ?? "";
      environment.analyticsClient.trackEvent("tool_authorized", { category });
    }),
  );

export const analyticsFlows = combineFlows(countViewsAndEvents, countAuthorizations);
