import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";

import { links } from "#/platform/links";

import { host } from "../host/host";
import type { FlowNavigation } from "../state/environment";

// The host's navigator passes actions on to the page on show, so they reach the module's pages while the module is
// open.
function go(action: NavigationAction): void {
  if (host.navigator?.isReady()) host.navigator.dispatch(action);
}

/** The navigator that holds the page on show. */
function innermost(state: NavigationState): NavigationState {
  const inner = state.routes[state.index]?.state;
  return inner ? innermost(inner as NavigationState) : state;
}

export const navigation: FlowNavigation = {
  navigate: (name, ...[params]) => {
    go(CommonActions.navigate(name, params));
  },
  replace: (name, ...[params]) => {
    go(StackActions.replace(name, params));
  },
  goBack: () => {
    if (host.navigator?.isReady() && host.navigator.canGoBack()) host.navigator.goBack();
  },
  popToTop: () => {
    const root = host.navigator?.getRootState();
    const stack = root && innermost(root);
    // On its first page the module's stack would pass this action on to the host's stack, which would close the module.
    if (stack && stack.index > 0) go({ ...StackActions.popToTop(), target: stack.key });
  },
  openHostPage: (name, params) => {
    go(CommonActions.navigate(name, params));
  },
  getCurrent: () => host.navigator?.getCurrentRoute(),
  openAppSettings: () => void links.openAppSettings(),
};
