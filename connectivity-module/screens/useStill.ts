import { useState } from "react";

/**
 * Keeps a list that changes by itself as it is while a finger is on it: the finger would press what has just come below it.
 * Gives what to show, and what the scroll view has to tell.
 */
export function useStill<List>(list: List) {
  const [held, setHeld] = useState<{ list: List }>();
  const hold = () => setHeld((before) => before ?? { list });
  const letGo = () => setHeld(undefined);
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
