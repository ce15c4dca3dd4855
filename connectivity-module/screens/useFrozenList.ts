import { useEffect, useState } from "react";

/** A browser tells of a press only after the finger has gone. */
const pressMs = 300;

/**
 * Keeps a list that changes by itself as it is while a finger is on it: the finger would press what has just come below it.
 * Gives what to show, and what the scroll view has to tell.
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
    // A phone takes the touch away from the page when it begins to scroll.
    onScrollBeginDrag: hold,
    onScrollEndDrag: letGo,
  };
  return [held ? held.list : list, touches] as const;
}
