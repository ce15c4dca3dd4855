import { showAlert } from "#/common/overlays/alert";
import { withRetries } from "#/common/store/savedRecord";
import { ConnectivityModule } from "#/connectivity-module";
import { onTrackEvent, onTrackView } from "#/foundation/analytics/tealium";
import { memberToken } from "#/foundation/api/http";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import type { RouteName } from "#/foundation/navigation/routeParams";
import { fcmService } from "#/foundation/push/fcmService";
import { localNotificationService } from "#/foundation/push/localNotificationService";
import { memberSession } from "#/foundation/session/memberSession";
import { appSettings } from "#/foundation/settings/appSettings";
import { appActions } from "#/foundation/store/actions";
import { mainStore, persistor } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { FailedPage } from "#/foundation/widgets/absentPage";
import { appState } from "#/platform/appState";
import { crashReporting } from "#/platform/crashReporting";
import { keyValue } from "#/platform/keyValue";

crashReporting.watchUncaught((error, fatal) => {
  if (!fatal) return;
  crashReporting.recordFatal(error);
  console.warn("[App] A fatal error will be reported");
});

/** Starts what runs beside the screens. Returns what ends it again. */
export function startServices(): () => void {
  crashReporting.sendKept();
  fcmService.register((token) => {
    console.log("[App] onRegister");
    mainStore.dispatch(appActions.setFCMToken(token));
  });
  localNotificationService.configure(() => console.log("[App] onOpenNotification"));
  void initConnectivity();
  // A logout that the storage did not take would be undone at the next start.
  const endWatch = appState.watch((state) => {
    if (state === "background") persistor.flush();
  });
  const endListening = memberSession.onRefused(() => {
    rootNavigation.navigate("loginPage");
    showAlert({
      message: I18n.t("home.loginInvalid"),
      buttons: [{ text: "ok" }],
      rank: "message",
    });
  });
  return () => {
    endWatch();
    endListening();
    console.log("[App] unRegister");
    fcmService.unRegister();
    localNotificationService.unregister();
  };
}

async function initConnectivity() {
  // Without a country the module still has its texts; it only lacks a region.
  const country = await withRetries(() => keyValue.get("SelectedCountry")).catch(() => null);
  ConnectivityModule.init({
    I18n,
    config: appSettings.currentEnv,
    loginPage: "webviewPage" satisfies RouteName,
    country: country ?? "",
    failedPage: FailedPage,
    freshToken: memberToken,
    onTrackView,
    onTrackEvent,
  });
}
