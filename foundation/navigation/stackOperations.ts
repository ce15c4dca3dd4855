import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from "@react-navigation/native";

import { mainStore } from "../store/mainStore";

type Navigator = Pick<NavigationProp<ParamListBase>, "dispatch">;
type Entry = { key?: string; name: string; params?: object };

export function replaceStack(navigation: Navigator, entries: (current: Entry[]) => Entry[]): void {
  navigation.dispatch((state: NavigationState) => {
    const routes = entries(state.routes as Entry[]);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
  });
}

/** Leaves the home page with the given route above it. */
export function jumpPage(navigation: Navigator, name: string, params?: object): void {
  replaceStack(navigation, (current) => [
    ...current.filter((entry) => entry.name === "HomePage"),
    { name, params },
  ]);
}

/** Opens the route in the place of the scan screen, so that "back" does not start the camera again. */
export function navigationAndRemoveScanPage(
  navigation: Navigator,
  name: string,
  params?: object,
): void {
  replaceStack(navigation, (current) => [
    ...current.filter((entry) => entry.name !== "scan"),
    { name, params },
  ]);
}

/** Leaves two screens: the home page, or the login page for a visitor, and the given route above it. */
export function jumpAndResetHomepage(
  navigation: Navigator,
  route: { name: string; params?: object },
): void {
  const start = mainStore.getState().login.token ? "HomePage" : "loginPage";
  replaceStack(navigation, () => [{ name: start }, route]);
}
