import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";

import type { Pages, Rest } from "./routeParams";

/** The root stack's handle for code that is no screen. */
export const navigationRef = createNavigationContainerRef<Pages>();

export const rootNavigation = {
  /** Does nothing before the container is ready. */
  navigate<Name extends keyof Pages>(name: Name, ...[params]: Rest<Name>): void {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
};
