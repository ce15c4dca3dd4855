import { useEffect, useEffectEvent } from "react";

const pauseMs = 2000;

/** The part of `useReply`'s result that this needs. */
interface KnownReply {
  reply?: unknown;
  isWaiting: boolean;
  askAgain: () => void;
}

/** Repeats a failed request every two seconds while it `isNeeded`. For replies that are not requested by a press. */
export function useRetry(isNeeded: boolean, { reply, isWaiting, askAgain }: KnownReply): void {
  const retry = useEffectEvent(askAgain);
  const hasFailed = isNeeded && reply === undefined && !isWaiting;
  useEffect(() => {
    if (!hasFailed) return;
    const pause = setTimeout(retry, pauseMs);
    return () => clearTimeout(pause);
  }, [hasFailed]);
}
