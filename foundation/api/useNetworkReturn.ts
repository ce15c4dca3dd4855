import { useEffect, useEffectEvent } from "react";

import { network } from "../../platform/network";

/** Tries again what has failed as soon as the phone has a network again: that may have been all it lacked. */
export function useNetworkReturn(hasFailed: boolean, tryAgain: () => void): void {
  const hear = useEffectEvent(tryAgain);
  useEffect(() => (hasFailed ? network.watchReturn(() => hear()) : undefined), [hasFailed]);
}
