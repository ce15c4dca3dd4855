/** Does the work once the app has nothing else to do. Returns what calls it off. */
export function whenIdle(work: () => void): () => void {
  // Not every browser tells when it is idle.
  if (typeof requestIdleCallback === "undefined") {
    const timer = setTimeout(work, 1000);
    return () => clearTimeout(timer);
  }
  const call = requestIdleCallback(work);
  return () => cancelIdleCallback(call);
}
