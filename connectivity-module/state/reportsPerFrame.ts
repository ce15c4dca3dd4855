import type { StoreEnhancer } from "redux";

const frameMs = 16;

/**
 * Many tools around the phone cause thousands of scan reports a second, and every page, even a covered one, reads the
 * store after each change. So listeners are notified of scan reports only once per frame, and of other actions at once.
 */
export const tellReportsPerFrame: StoreEnhancer = (create) => (reducer, first) => {
  const store = create(reducer, first);
  const listeners = new Set<() => void>();
  let next: ReturnType<typeof setTimeout> | undefined;
  let isReport = false;

  const tell = () => {
    clearTimeout(next);
    next = undefined;
    for (const listener of new Set(listeners)) listener();
  };
  store.subscribe(() => {
    if (isReport) next ??= setTimeout(tell, frameMs);
    else tell();
  });
  return {
    ...store,
    dispatch(action) {
      isReport = action.type === "SCAN_DEVICES_FOUND_DEVICE";
      return store.dispatch(action);
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
