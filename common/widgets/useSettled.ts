import { useEffect, useState } from "react";

/** Even a slow finger taps twice within this time. */
const doubleTapMs = 600;

/**
 * Whether something has been on the screen for a moment. An earlier tap is the second of a double tap, which was meant for
 * what stood there before. With `fromStart` only what replaces the first thing has to wait.
 */
export function useSettled(shown: unknown = true, { fromStart = false } = {}): boolean {
  const [isSettled, setSettled] = useState(fromStart);
  useEffect(() => {
    const end = setTimeout(() => setSettled(true), doubleTapMs);
    return () => {
      clearTimeout(end);
      setSettled(false);
    };
  }, [shown]);
  return isSettled;
}
