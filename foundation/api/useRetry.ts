import { useEffect, useEffectEvent } from "react";

const pauseMs = 2000;

/** What `useReply` knows of the reply. */
interface KnownReply {
  reply?: unknown;
  isWaiting: boolean;
  askAgain: () => void;
}

/** For a reply that no press asks for: while it `isNeeded`, a failed question is repeated every two seconds. */
export function useRetry(isNeeded: boolean, { reply, isWaiting, askAgain }: KnownReply): void {
  const retry = useEffectEvent(askAgain);
  const hasFailed = isNeeded && reply === undefined && !isWaiting;
  useEffect(() => {
    if (!hasFailed) return;
    const pause = setTimeout(retry, pauseMs);
    return () => clearTimeout(pause);
  }, [hasFailed]);
}
