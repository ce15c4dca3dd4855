import {
  type CommonNavigationAction,
  type Router,
  StackActions,
  type StackActionType,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
} from "@react-navigation/native";

import { popToOpenPage } from "#/common/navigation/popToOpenPage";
import { homeTabs, type RouteParams } from "#/foundation/navigation/routeParams";

import { tidyStack } from "./stackRules";

type Action = CommonNavigationAction | StackActionType;
type AppRouter = Router<StackNavigationState<RouteParams>, Action>;

/** Leads back to a screen that is already open, and finds a home tab by its own name. */
function resolve(action: Action): Action {
  if (action.type !== "NAVIGATE") return action;
  const { name, params } = action.payload;
  const isTab = Object.hasOwn(homeTabs, name);
  const payload = isTab ? { name: "HomePage", params: { screen: name, params } } : { name, params };
  return popToOpenPage({ ...action, payload });
}

export function CustomRouter(options: StackRouterOptions): AppRouter {
  const stack = StackRouter(options) as unknown as AppRouter;
  return {
    ...stack,
    actionCreators: {
      ...stack.actionCreators,
      returnTo: (name: string, change?: object) =>
        StackActions.popTo(name, change, { merge: true }),
    },
    getStateForAction(state, action, config) {
      const next = stack.getStateForAction(state, resolve(action), config);
      // Nothing was done, or a reset is still to be completed.
      if (next?.stale !== false) return next;
      const routes = tidyStack(next.routes);
      return routes.length === next.routes.length
        ? next
        : { ...next, routes: [...routes], index: routes.length - 1 };
    },
  };
}
