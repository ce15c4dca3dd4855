import { useEffect, useRef } from "react";

/**
 * A caller that makes one run of a burst of calls: with `leading` the first one runs at once, with `trailing`
 * the last one when `waitMs` have passed without another. Nothing runs after the component is gone.
 */
export function useDebounce<Args extends unknown[]>(
  action: (...args: Args) => void,
  waitMs = 500,
  leading = false,
  trailing = true,
): (...args: Args) => void {
  const quiet = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(quiet.current), []);

  return (...args) => {
    const runsAtOnce = leading && quiet.current === undefined;
    clearTimeout(quiet.current);
    quiet.current = setTimeout(() => {
      quiet.current = undefined;
      if (trailing && !runsAtOnce) action(...args);
    }, waitMs);
    if (runsAtOnce) action(...args);
  };
}
