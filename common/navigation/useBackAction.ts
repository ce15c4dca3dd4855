import { NavigationContext } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { useContext, useEffect, useEffectEvent } from "react";

import { back } from "#/platform/back";

/**
 * What the back key does while this screen is focused. An action that returns false leaves the key its default, one
 * screen back. A swipe can do nothing but go back, so it is off as long as there is an action.
 */
export function useBackAction(action: (() => boolean | void) | undefined): void {
  const navigation = useContext(NavigationContext);
  const press = useEffectEvent(() => action !== undefined && action() !== false);
  useEffect(() => back.add(() => (navigation?.isFocused() ?? true) && press()), [navigation]);
  useNoSwipe(action !== undefined);
}

/** Keeps a phone that swipes pages away from doing so with the page that this stands in. */
export function useNoSwipe(isHeld: boolean): void {
  const navigation = useContext(NavigationContext);
  const swipes = back.press !== undefined;
  useEffect(() => {
    if (!isHeld || !swipes) return undefined;
    const swipe = (gestureEnabled: StackNavigationOptions["gestureEnabled"]) =>
      navigation?.setOptions({ gestureEnabled } as StackNavigationOptions);
    swipe(false);
    return () => swipe(undefined);
  }, [navigation, isHeld, swipes]);
}
