import { useEffect, useRef } from "react";
import ReanimatedSwipeable, {
  type SwipeableMethods,
} from "react-native-gesture-handler/ReanimatedSwipeable";

import type { SwipeRowProps } from "./contract";

export function SwipeRow({ isOpen, onTurn, action, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  // A finger has moved the row before the list knows. Only what the list shuts has still to move.
  useEffect(() => {
    const moving = row.current;
    return isOpen ? () => moving?.close() : undefined;
  }, [isOpen]);
  return (
    <ReanimatedSwipeable
      ref={row}
      overshootRight={false}
      renderRightActions={() => action}
      onSwipeableWillOpen={() => onTurn(true)}
      onSwipeableWillClose={() => onTurn(false)}
    >
      {children}
    </ReanimatedSwipeable>
  );
}
