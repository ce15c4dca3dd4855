import { useEffect, useEffectEvent, useRef } from "react";

import { network } from "#/platform/network";

interface Call {
  isWaiting: boolean;
  hasFailed: boolean;
}

/**
 * Retries what has failed as soon as the phone is back online. A call that was pending at that moment may still fail
 * for the same reason, and is then retried at once.
 */
export function useNetworkReturn({ isWaiting, hasFailed }: Call, tryAgain: () => void): void {
  const cameMeanwhile = useRef(false);
  const hear = useEffectEvent(() => {
    if (hasFailed) tryAgain();
    else cameMeanwhile.current = true;
  });
  const isWatching = isWaiting || hasFailed;
  useEffect(() => (isWatching ? network.watchReturn(() => hear()) : undefined), [isWatching]);

  const conclude = useEffectEvent(() => {
    const isDue = hasFailed && cameMeanwhile.current;
    cameMeanwhile.current = false;
    if (isDue) tryAgain();
  });
  useEffect(() => conclude(), [isWaiting, hasFailed]);
}
