import { useEffect, useState } from "react";

import { initTealium } from "#/foundation/analytics/tealium";
import type { StackDestination } from "#/foundation/navigation/routeParams";
import { preloadScreens } from "#/foundation/navigation/screens";
import { memberSession } from "#/foundation/session/memberSession";
import { appSettings } from "#/foundation/settings/appSettings";
import { appActions } from "#/foundation/store/actions";
import { mainStore, persistor } from "#/foundation/store/mainStore";
import { recordKey } from "#/foundation/store/persistence";
import { I18n } from "#/foundation/text/I18n";
import { loadLanguage, setLanguage } from "#/foundation/text/language";
import { crashReporting } from "#/platform/crashReporting";

import { decideStart, resolveLanguage } from "./startDecision";

/** The page that a start of the app leads to, as soon as it can show. */
export function useStart(): StackDestination | undefined {
  const [start, setStart] = useState<StackDestination>();
  useEffect(() => void prepare().then(setStart), []);
  // The overlays have called the back end meanwhile, which may have ended the login.
  return start && !mainStore.getState().login.refreshToken ? loginPage : start;
}

const loginPage: StackDestination = { name: "loginPage" };
const patienceMs = 5000;

/** Looks at stored state only. */
function prepare(): Promise<StackDestination> {
  const { login, common } = mainStore.getState();
  const { dispatch } = mainStore;
  crashReporting.setAttribute("Env", appSettings.currentEnv.env);
  initTealium();

  const language = resolveLanguage(common.appLanguage, I18n.locale);
  setLanguage(language);
  dispatch(appActions.setAppLanguage(language));

  // A system dialog that was up when the app ended is gone now.
  const { neverAskAgain } = common.permissionReasonPopup;
  dispatch(appActions.setPermissionReasonPopup({ neverAskAgain, current: "" }));
  dispatch(appActions.setPermissionReasonPopupInitialized(true));

  const start = decideStart(login, Date.now());
  if (start.name !== "loginPage") memberSession.resume();
  // Even if nobody is logged in: the phone may have ended the app before the last login was forgotten. One that the key
  // store doesn't give out has not ended: the next start may well find it.
  else if (!persistor.isOutOfReach(recordKey)) memberSession.end("expired");
  // A page that a browser can't load in time says so itself.
  const late = new Promise((resolve) => setTimeout(resolve, patienceMs));
  const page = Promise.race([preloadScreens([start.name]), late]);
  return Promise.allSettled([textsOf(language), page]).then(() => start);
}

/** Without its texts the app speaks English until it is started again. The member's choice stays. */
async function textsOf(language: string): Promise<void> {
  try {
    await loadLanguage(language);
  } catch (failure) {
    console.warn(`[I18n] No texts for ${language}`, failure);
    setLanguage("en");
  }
}
