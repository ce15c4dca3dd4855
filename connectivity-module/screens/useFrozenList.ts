import { useEffect, useState } from "react";

/** A browser sends the click only after the finger has lifted, so the list stays frozen for this much longer. */
const pressMs = 300;

/**
 * Freezes a list that changes by itself while a finger is on it: otherwise another row could slide under the finger and
 * get the press. Returns the list to show and the touch handlers for the scroll view.
 */
export function useFrozenList<List>(list: List) {
  const [held, setHeld] = useState<{ list: List; isLetGo: boolean }>();
  const isLetGo = held?.isLetGo;
  useEffect(() => {
    if (!isLetGo) return undefined;
    const end = setTimeout(() => setHeld(undefined), pressMs);
    return () => clearTimeout(end);
  }, [isLetGo]);
  const hold = () => setHeld((before) => ({ list, ...before, isLetGo: false }));
  const letGo = () => setHeld((before) => before && { ...before, isLetGo: true });
  const touches = {
    onTouchStart: hold,
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    // When scrolling begins, a phone cancels the touch although the finger is still down.
    onScrollBeginDrag: hold,
    onScrollEndDrag: letGo,
  };
  return [held ? held.list : list, touches] as const;
}
