import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType } from "react";

import { lazyPage } from "#/common/navigation/lazyPage";

import { loadTexts, type TextPart } from "../text/I18n";
import type { RouteName, TabName } from "./routeParams";

/** A page of the app, or one of the home page's tabs, and what draws it. */
export interface AppRoute<Name extends RouteName | TabName = RouteName> {
  name: Name;
  // Screens differ in the params they read; the navigator hands each its own.
  component: ComponentType & { preload?: () => Promise<unknown> };
  navigationOptions?: StackNavigationOptions;
}

/** For pages that a swipe must not leave. */
export const noBackSwipe: StackNavigationOptions = { gestureEnabled: false };

/**
 * A screen whose code loads when it is first opened, so that the first page does not wait for it. The English texts that
 * it may name come along.
 */
export const screen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  texts: readonly TextPart[] = ["home", "later"],
): AppRoute["component"] =>
  lazyPage(async () => {
    const [screens] = await Promise.all([load(), ...texts.map(loadTexts)]);
    return { default: screens[name] };
  });

let table: readonly AppRoute[] = [];

/** Tells `preloadScreens` where the pages are. The table of them stands above all that ask for one. */
export function registerScreens(routes: readonly AppRoute[]): void {
  table = routes;
}

/** Loads pages ahead: they then open at once, also without a network. */
export async function preloadScreens(names: readonly RouteName[]): Promise<void> {
  const wanted = table.filter(({ name }) => names.includes(name));
  await Promise.all(wanted.map(async ({ component }) => component.preload?.()));
}
