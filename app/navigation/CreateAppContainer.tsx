import { NavigationContainer } from "@react-navigation/native";
import { Suspense, useEffect, useEffectEvent, useRef } from "react";

import { pageOptions } from "#/common/navigation/stackNavigator";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { ConnectivityModule } from "#/connectivity-module";
import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackView } from "#/foundation/analytics/tealium";
import { navigationRef } from "#/foundation/navigation/rootNavigation";
import type { StackDestination } from "#/foundation/navigation/routeParams";
import { registerScreens } from "#/foundation/navigation/screens";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { FailedPage, PageToCome } from "#/foundation/widgets/absentPage";
import { crashReporting } from "#/platform/crashReporting";
import { splashScreen } from "#/platform/splashScreen";

import { appRoutes } from "../routes";
import { useStart } from "../start/useStart";
import { CustomStackNavigator } from "./CustomStackNavigator";
import { useBackKey } from "./useBackKey";
import { useIncomingLinks } from "./useIncomingLinks";

const Stack = CustomStackNavigator();
registerScreens(appRoutes);

/** The app's one stack of screens. The start picture shows until it is clear which comes first. */
export function CreateAppContainer() {
  const start = useStart();
  useIncomingLinks();
  return start && <Screens start={start} />;
}

/** The stack, and everything that follows a change of screen. */
function Screens({ start }: { start: StackDestination }) {
  const current = useRef("");
  useBackKey();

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

  // The first screen is there without a change.
  const opened = useEffectEvent(changed);
  useEffect(() => opened(), []);

  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: [start] }}
      onReady={() => ConnectivityModule.setTopLevelNavigator(navigationRef)}
      onStateChange={changed}
      // Browsers would show a page's route name in place of the app's.
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        screenOptions={pageOptions}
        screenLayout={({ children }) => (
          <Suspense fallback={<PageToCome />}>
            <ErrorBoundary standIn={FailedPage}>{children}</ErrorBoundary>
            <EndOfStart />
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
