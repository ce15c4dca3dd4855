import { useState } from "react";

/** What the member has chosen and, before, what the tool held as soon as the page knew it. Later reads change nothing. */
export function useStagedOnce<Value>(held: Value | undefined) {
  const [staged, stage] = useState(held);
  if (staged === undefined && held !== undefined) stage(held);
  return [staged ?? held, stage] as const;
}
