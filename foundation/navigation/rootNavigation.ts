import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";

import type { Pages, Rest } from "./routeParams";

/** Navigates the root stack from code outside of screens. */
export const navigationRef = createNavigationContainerRef<Pages>();

export const rootNavigation = {
  /** Does nothing until the container is ready. */
  navigate<Name extends keyof Pages>(name: Name, ...[params]: Rest<Name>): void {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
};
