import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType } from "react";

import { lazyPage, preloadWhenIdle } from "#/common/navigation/lazyPage";

import type { RouteName, TabName } from "./routeParams";

/** A page of the app, or a tab of the home page, and its component. */
export interface AppRoute<Name extends RouteName | TabName = RouteName> {
  name: Name;
  // Screens read different parameters; the navigator passes each its own.
  component: ComponentType & { preload?: () => Promise<unknown> };
  navigationOptions?: StackNavigationOptions;
}

/** For pages that a swipe must not leave. */
export const noBackSwipe: StackNavigationOptions = { gestureEnabled: false };

/** A screen whose code loads when it is first opened, so that the first page does not wait for it. */
export const screen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): AppRoute["component"] => lazyPage(async () => ({ default: (await load())[name] }));

let table: readonly AppRoute[] = [];

/** Makes the table of pages available to those below, which must not import it: the table imports the pages. */
export function registerScreens(routes: readonly AppRoute[]): void {
  table = routes;
}

const componentsOf = (names: readonly RouteName[]) =>
  names.flatMap((wanted) => table.find(({ name }) => name === wanted)?.component ?? []);

/** Loads pages that are about to open. */
export async function preloadScreens(names: readonly RouteName[]): Promise<void> {
  await Promise.all(componentsOf(names).map(async ({ preload }) => preload?.()));
}

/** For an effect: loads the pages that a press can open from here, the likeliest first. */
export const preloadWaysOn = (names: readonly RouteName[]): (() => void) =>
  preloadWhenIdle(componentsOf(names));
