import { useEffect, useRef } from "react";

import { useAppNavigation } from "./useAppNavigation";

/**
 * For an answer that leads on to another page. Returns a function that opens that page at once or, if the member has
 * opened a message meanwhile, when they come back to this one. If they never do, nothing opens.
 */
export function useLeadOn(): (open: () => void) => void {
  const navigation = useAppNavigation();
  const waiting = useRef<() => void>(undefined);
  useEffect(
    () =>
      navigation.addListener("focus", () => {
        const open = waiting.current;
        waiting.current = undefined;
        open?.();
      }),
    [navigation],
  );
  return (open) => {
    if (navigation.isFocused()) open();
    else waiting.current = open;
  };
}
