import { CommonActions, type NavigationContainerRefWithCurrent } from "@react-navigation/native";

import { navigationRef as rootStack } from "#/common/navigation/navigationRef";

import type { Pages, Rest } from "./routeParams";

/** The root stack with the app's pages. */
export const navigationRef = rootStack as NavigationContainerRefWithCurrent<Pages>;

export const rootNavigation = {
  /** Does nothing until the container is ready. */
  navigate<Name extends keyof Pages>(name: Name, ...[params]: Rest<Name>): void {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
};
