import type { Tracking } from "./contract";

/** Android and browsers do not ask about tracking. */
export const tracking: Tracking = {
  ask(answered) {
    answered(true);
    return () => {};
  },
};
