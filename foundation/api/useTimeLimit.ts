import { useEffect, useState } from "react";

const patienceMs = 10_000;

/** Like `isWaiting`, but for ten seconds at most: for replies that a page can do without. A late one still counts. */
export function useTimeLimit(isWaiting: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const patience = setTimeout(() => setIsOver(true), patienceMs);
    return () => {
      clearTimeout(patience);
      setIsOver(false);
    };
  }, [isWaiting]);
  return isWaiting && !isOver;
}
