import { useEffect, useEffectEvent, useRef } from "react";

import { useInSight } from "../../../common/overlays/layers";

interface LookUp {
  subject: string;
  end: AbortController;
}

/**
 * Asks once about each subject, and only while the screen is in front: one that lies below shows a tool that is
 * done with. Without a subject it waits. `outdated` tells that the answer is no longer wanted. The returned
 * function forgets the last answer, so that the screen asks again when it is next in front.
 */
export function useLookUp(
  subject: string | undefined,
  ask: (outdated: AbortSignal) => Promise<void> | void,
): () => void {
  const inSight = useInSight();
  const last = useRef<LookUp>(undefined);
  const begin = useEffectEvent(ask);

  useEffect(() => {
    if (last.current?.subject === subject) return;
    last.current?.end.abort();
    last.current = undefined;
    if (!inSight || subject === undefined) return;
    const end = new AbortController();
    last.current = { subject, end };
    void begin(end.signal);
  }, [subject, inSight]);
  useEffect(() => () => last.current?.end.abort(), []);

  return () => {
    last.current = undefined;
  };
}
