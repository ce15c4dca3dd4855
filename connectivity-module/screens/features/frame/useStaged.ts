import { useState } from "react";
import { shallowEqual } from "react-redux";

/**
 * The member's choice until it is applied, or the tool's own value before there is a choice. Whenever the tool's value
 * changes, it replaces the choice: after a write, a failed write or a change on the tool itself.
 */
export function useStaged<Value>(held: Value): [Value, (chosen: Value) => void] {
  const [staged, setStaged] = useState({ held, value: held });
  const stage = (value: Value) => setStaged({ held, value });
  if (shallowEqual(staged.held, held)) return [staged.value, stage];
  stage(held);
  return [held, stage];
}
