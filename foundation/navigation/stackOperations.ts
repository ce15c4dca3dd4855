import { CommonActions, type NavigationState } from "@react-navigation/native";

import { mainStore } from "../store/mainStore";
import type { Rest, RouteName, StackDestination } from "./routeParams";
import type { AppNavigation } from "./useAppNavigation";

type Navigator = Pick<AppNavigation, "dispatch">;

/** Replaces the pages of the stack, by some that are open already and by new ones. */
export function replaceStack(
  navigation: Navigator,
  entries: (current: StackDestination[]) => StackDestination[],
): void {
  navigation.dispatch((state: NavigationState) => {
    const routes = entries(state.routes as StackDestination[]);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
  });
}

/** Keeps only the home page, with the given route above it. */
export function jumpPage<Name extends RouteName>(
  navigation: Navigator,
  name: Name,
  ...[params]: Rest<Name>
): void {
  replaceStack(navigation, (current) => [
    ...current.filter((entry) => entry.name === "HomePage"),
    { name, params } as StackDestination,
  ]);
}

/** Opens the route in place of the scan screen, so that going back does not start the camera again. */
export function navigationAndRemoveScanPage<Name extends RouteName>(
  navigation: Navigator,
  name: Name,
  ...[params]: Rest<Name>
): void {
  replaceStack(navigation, (current) => [
    ...current.filter((entry) => entry.name !== "scan"),
    { name, params } as StackDestination,
  ]);
}

/** Keeps only the home page, or the login page for a visitor, with the given route above it. */
export function jumpAndResetHomepage(navigation: Navigator, route: StackDestination): void {
  const start = mainStore.getState().login.token ? "HomePage" : "loginPage";
  replaceStack(navigation, () => [{ name: start }, route]);
}
