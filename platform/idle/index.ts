/** Resolves once the app has nothing else to do. */
export const idle = (): Promise<void> =>
  new Promise((resolve) => {
    // Not every browser reports it.
    if (typeof requestIdleCallback === "undefined") setTimeout(resolve, 200);
    else requestIdleCallback(() => resolve());
  });
