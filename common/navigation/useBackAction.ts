import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";

import { back } from "../../platform/back";

/**
 * What the back key does while this screen is in front. An action that returns false leaves the key to its usual
 * work, one screen back.
 */
export function useBackAction(action: () => boolean): void {
  const navigation = useContext(NavigationContext);
  const press = useEffectEvent(action);
  useEffect(() => back.add(() => (navigation?.isFocused() ?? true) && press()), [navigation]);
}
