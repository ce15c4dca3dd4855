import { useEffect } from "react";

import { initTealium } from "#/foundation/analytics/tealium";
import { preloadScreens } from "#/foundation/navigation/screens";
import { jumpPage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import { appSettings } from "#/foundation/settings/appSettings";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { loadLanguage, setLanguage } from "#/foundation/text/language";
import { crashReporting } from "#/platform/crashReporting";

import { decideStart, resolveLanguage } from "./startDecision";

/**
 * The first screen of every start. It looks at stored state only and moves on as soon as the next page can show.
 * Nobody sees it: the start picture lies over it.
 */
export function AuthLoadingScreen() {
  const navigation = useAppNavigation();

  useEffect(() => {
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
    const moveOn = () => {
      if (start.route === "loginPage") {
        // Even if nobody is logged in: the phone may have ended the app before the last login was forgotten.
        memberSession.end("expired");
        navigation.navigate("loginPage");
        return;
      }
      // The first calls of a start can end the login or renew its token. At its end the login page is open.
      if (!memberSession.resume()) return;
      if (start.route === "HomePage") navigation.navigate("HomePage");
      else jumpPage(navigation, start.route, "params" in start ? start.params : undefined);
    };
    void Promise.all([textsOf(language), preloadScreens([start.route])]).then(moveOn);
  }, [navigation]);

  return null;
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
