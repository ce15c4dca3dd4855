import { session } from "#/foundation/settings/session";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";

const secondsBetweenCodes = 59;

/** Counts down in the store until another code may be asked for, whatever page is open. The store ends it at 0. */
export function startCodeCountdown(): void {
  // The page may have been left and opened again while an earlier code was still on its way.
  clearInterval(session.timer || undefined);
  mainStore.dispatch(appActions.setPayTMOtpCounters(secondsBetweenCodes));
  session.timer = setInterval(() => mainStore.dispatch(appActions.setPayTMOtpCounters()), 1000);
}

export const endCodeCountdown = () => mainStore.dispatch(appActions.setPayTMOtpCounters(0));
