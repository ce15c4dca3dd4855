import { useEffect, useEffectEvent } from "react";

import { back } from "../../platform/back";
import { useAppNavigation } from "./useAppNavigation";

/**
 * What the back key does while this screen is in front. An action that returns false leaves the key to its usual
 * work, one screen back.
 */
export function useBackAction(action: () => boolean): void {
  const navigation = useAppNavigation();
  const press = useEffectEvent(action);
  useEffect(() => back.add(() => navigation.isFocused() && press()), [navigation]);
}
