import { afterTick } from "#/foundation/format/countdown";
import { withdrawals } from "#/foundation/settings/withdrawals";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";

const secondsBetweenCodes = 59;

/** Counts down in the store until another code may be asked for, whatever page is open. The store ends it at 0. */
export function startCodeCountdown(): void {
  // An earlier countdown may still run, if the page was left and opened again.
  clearInterval(withdrawals.timer || undefined);
  mainStore.dispatch(appActions.setPayTMOtpCounters(secondsBetweenCodes));
  const end = Date.now() + secondsBetweenCodes * 1000;
  withdrawals.timer = setInterval(() => {
    const { counts } = mainStore.getState().payTM;
    mainStore.dispatch(appActions.setPayTMOtpCounters(afterTick(counts, end)));
  }, 1000);
}

export const endCodeCountdown = () => mainStore.dispatch(appActions.setPayTMOtpCounters(0));
