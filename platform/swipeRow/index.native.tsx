import { useEffect, useRef } from "react";
import ReanimatedSwipeable, {
  type SwipeableMethods,
} from "react-native-gesture-handler/ReanimatedSwipeable";

import type { SwipeRowProps } from "./contract";

export function SwipeRow({ isOpen, onTurn, action, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  // A swipe moves the row before the list knows about it. So only animate when the list itself shuts the row.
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
