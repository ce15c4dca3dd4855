import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";

import { links } from "../../platform/links";
import { host } from "../host/host";
import type { FlowNavigation } from "../state/environment";

// The host's navigator hands everything to the page on show, so the module's pages are found while it is open.
function go(action: NavigationAction): void {
  if (host.navigator?.isReady()) host.navigator.dispatch(action);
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
    go(StackActions.popToTop());
  },
  openHostPage: (name, params) => {
    go(CommonActions.navigate(name, params));
  },
  getCurrent: () => host.navigator?.getCurrentRoute(),
  openAppSettings: () => void links.openAppSettings(),
};
