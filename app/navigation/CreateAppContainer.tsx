import { NavigationContainer } from "@react-navigation/native";
import { Suspense, useEffect, useRef } from "react";

import { pageOptions } from "#/common/navigation/stackNavigator";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { ConnectivityModule } from "#/connectivity-module";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackView } from "#/foundation/analytics/tealium";
import { navigationRef } from "#/foundation/navigation/rootNavigation";
import { registerScreens } from "#/foundation/navigation/screens";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { FailedPage, PageToCome } from "#/foundation/widgets/absentPage";
import { crashReporting } from "#/platform/crashReporting";
import { splashScreen } from "#/platform/splashScreen";

import { appRoutes } from "../routes";
import { CustomStackNavigator } from "./CustomStackNavigator";
import { useBackKey } from "./useBackKey";
import { useIncomingLinks } from "./useIncomingLinks";

const Stack = CustomStackNavigator();
const firstRoute = appRoutes[0]!.name;
registerScreens(appRoutes);

/** The app's one stack of screens, and everything that follows a change of screen. */
export function CreateAppContainer() {
  const current = useRef<string>(firstRoute);
  useBackKey();
  useIncomingLinks();

  function changed() {
    const name = navigationRef.getCurrentRoute()?.name;
    // One of its tabs is the current route, and known once the page has loaded.
    if (name === "HomePage") return;
    if (name && name !== current.current) {
      current.current = name;
      crashReporting.log(name);
      const page = Object.hasOwn(pageNameObject, name) ? pageNameObject[name] : undefined;
      if (page) onTrackView(page, {});
    }
    mainStore.dispatch(appActions.setRoutes(current.current));
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => ConnectivityModule.setTopLevelNavigator(navigationRef)}
      onStateChange={changed}
      // Browsers would show a page's route name in place of the app's.
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={pageOptions}
        screenLayout={({ children, route }) => (
          <Suspense fallback={<PageToCome />}>
            <ErrorBoundary standIn={FailedPage}>{children}</ErrorBoundary>
            {route.name !== firstRoute && <EndOfStart />}
          </Suspense>
        )}
      >
        {appRoutes.map(({ name, component, navigationOptions }) => (
          <Stack.Screen key={name} name={name} component={component} options={navigationOptions} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Drawn with a page: the first one takes the place of the start picture. */
function EndOfStart() {
  useEffect(() => splashScreen.end(), []);
  return null;
}
