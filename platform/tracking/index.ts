import type { Tracking } from "./contract";

/** Android and browsers have no such question. */
export const tracking: Tracking = {
  ask(answered) {
    answered(true);
    return () => {};
  },
};
