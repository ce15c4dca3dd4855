import { useState } from "react";
import { shallowEqual } from "react-redux";

/**
 * What the member has chosen and not applied yet. Until then it is what the tool holds, and so it is again as soon as that
 * changes: by a write, by its failure or on the tool itself.
 */
export function useStaged<Value>(held: Value): [Value, (chosen: Value) => void] {
  const [staged, setStaged] = useState({ held, value: held });
  const stage = (value: Value) => setStaged({ held, value });
  if (shallowEqual(staged.held, held)) return [staged.value, stage];
  stage(held);
  return [held, stage];
}
