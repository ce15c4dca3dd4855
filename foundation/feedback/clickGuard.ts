let lockedUntil = -Infinity;

/** One lock for the whole app: after a guarded action every other one is ignored for a moment. */
export function preventDoubleClick<Result>(
  action: () => Result,
  milliseconds = 600,
): Result | undefined {
  // Not the date, which the phone may set back.
  const now = performance.now();
  if (now < lockedUntil) return undefined;
  lockedUntil = now + milliseconds;
  return action();
}
