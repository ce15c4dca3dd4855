import type { Back, BackListener } from "./contract";

const nobody = () => false;
let foremost: BackListener = nobody;
let listeners: BackListener[] = [];

/** For platforms on which the system does not manage the listeners. */
export const listening: Pick<Back, "add" | "setForemost"> = {
  add(listener) {
    // A wrapper for each call, so that a function that was added twice can be removed once.
    const entry: BackListener = () => listener();
    listeners = [entry, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== entry);
    };
  },
  setForemost(listener) {
    foremost = listener;
    return () => {
      foremost = nobody;
    };
  },
};

/** Returns whether a listener has handled the key. */
export const pressBack = (): boolean => foremost() || listeners.some((consumes) => consumes());
