import type { StackNavigationOptions } from "@react-navigation/stack";
import { type ComponentType, lazy } from "react";

/** One row of the route table. */
export interface AppRoute {
  name: string;
  // Screens differ in the params they read; the navigator hands each its own.
  component: ComponentType;
  navigationOptions?: StackNavigationOptions;
}

/** For pages that a swipe must not leave. */
export const noBackSwipe: StackNavigationOptions = { gestureEnabled: false };

/** A screen whose code loads when it is first opened, so that the first page does not wait for it. */
export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  return lazy<ComponentType>(async () => ({ default: (await load())[name] }));
}
