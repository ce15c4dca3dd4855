/** Runs the work once the app is idle. Returns the function that cancels it. */
export function whenIdle(work: () => void): () => void {
  // Not every browser reports when it is idle.
  if (typeof requestIdleCallback === "undefined") {
    const timer = setTimeout(work, 1000);
    return () => clearTimeout(timer);
  }
  const call = requestIdleCallback(work);
  return () => cancelIdleCallback(call);
}
