import { useEffect, useState } from "react";

const patienceMs = 10_000;

/** Whether to go on waiting for servers without which a page can do. What they bring later still counts. */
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
