import { CommonActions } from "@react-navigation/native";

import type { RouteName, RouteParams } from "./routeParams";
import type { AppNavigation } from "./useAppNavigation";

/** Changes the parameters of an open page below this one. Does nothing if it is not open. */
export function changePage<Name extends RouteName>(
  navigation: Pick<AppNavigation, "dispatch" | "getState">,
  name: Name,
  change: (params: RouteParams[Name]) => Partial<RouteParams[Name]>,
): void {
  const page = navigation.getState().routes.findLast((route) => route.name === name);
  if (!page) return;
  const changed = change(page.params as RouteParams[Name]);
  navigation.dispatch({ ...CommonActions.setParams(changed), source: page.key });
}
