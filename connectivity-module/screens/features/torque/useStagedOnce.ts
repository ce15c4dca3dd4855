import { useState } from "react";

/** The member's choice, which starts with the first value that the tool reports. Later reads don't change it. */
export function useStagedOnce<Value>(held: Value | undefined) {
  const [staged, stage] = useState(held);
  if (staged === undefined && held !== undefined) stage(held);
  return [staged ?? held, stage] as const;
}
