let lockedUntil = -Infinity;

/** One lock for the whole app: after a guarded action all others are ignored for a moment. */
export function preventDoubleClick<Result>(
  action: () => Result,
  milliseconds = 600,
): Result | undefined {
  // Not `Date.now()`, since the clock can be set back.
  const now = performance.now();
  if (now < lockedUntil) return undefined;
  lockedUntil = now + milliseconds;
  return action();
}
