import type { Back, BackListener } from "./contract";

const nobody = () => false;
let foremost: BackListener = nobody;
let listeners: BackListener[] = [];

/** Where no system keeps the listeners. */
export const listening: Pick<Back, "add" | "setForemost"> = {
  add(listener) {
    // The same function may be added twice, so each one is removed by its place, not by its name.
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

/** Returns whether a listener has dealt with the key. */
export const pressBack = (): boolean => foremost() || listeners.some((consumes) => consumes());
