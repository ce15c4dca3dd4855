import { withdrawals } from "../../settings/withdrawals";
import type { AppAction } from "../fieldSlice";
import type { PayTMState } from "../records";

const initial: PayTMState = { counts: 0, timer: 0 };

/** Also stops the countdown's timer at 0, since the page that started it may be closed by then. */
export function payTMReducer(state: PayTMState = initial, action: AppAction): PayTMState {
  const given = typeof action.number === "number" ? action.number : undefined;
  switch (action.type) {
    case "SET_PAYTM_OTP_COUNTS": {
      const counts = given ?? state.counts - 1;
      if (counts <= 0) {
        clearInterval(withdrawals.timer || undefined);
        withdrawals.timer = 0;
      }
      return { ...state, counts: Math.max(0, counts) };
    }
    case "SET_PAYTM_OTP_TIMER":
      return { ...state, counts: given ?? 0 };
    default:
      return state;
  }
}

export const payTMActions = {
  /** Without a number the countdown advances by one second. */
  setPayTMOtpCounters: (number?: number) => ({ type: "SET_PAYTM_OTP_COUNTS", number }) as const,
  setPayTMOtpTimer: (number: number) => ({ type: "SET_PAYTM_OTP_TIMER", number }) as const,
};
