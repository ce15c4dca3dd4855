import { useIsFocused } from "@react-navigation/native";
import { Suspense, useEffect, useState } from "react";

import { preloadWhenIdle } from "#/common/navigation/lazyPage";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { connectivityParts } from "#/connectivity-module";
import { homeTabs, type TabName } from "#/foundation/navigation/routeParams";
import type { AppRoute } from "#/foundation/navigation/screens";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { mainStore } from "#/foundation/store/mainStore";
import { FailedPage, PageToCome } from "#/foundation/widgets/absentPage";
import { homeAreaTabs } from "#/pages/home/tabs";
import { profileAreaTabs } from "#/pages/profile/routes";

import { ConnectedTools } from "./connectedTools";
import { HomeTabs } from "./HomeTabs";

const connectedTools: AppRoute<TabName> = { name: "IoT", component: ConnectedTools };
const tabs = [...homeAreaTabs, connectedTools, ...profileAreaTabs];

/** The frame of everything that a member sees: the tabs at the bottom, and the page of the chosen one. */
export function HomePage() {
  const params = useRouteParams<"HomePage">();
  // A tab must not come or go under the member's finger.
  const [offersTools] = useState(() => mainStore.getState().login.connectShow);
  useEffect(
    () => (offersTools ? preloadWhenIdle([...connectivityParts, ConnectedTools]) : undefined),
    [offersTools],
  );
  const shown = Object.keys(homeTabs).filter((name) => name !== connectedTools.name || offersTools);
  return (
    <HomeTabs.Navigator
      backBehavior="history"
      // All pages are there before they are chosen, but for the tools: they start a world of their own.
      screenOptions={({ route }) => ({
        lazy: route.name === connectedTools.name,
      })}
      screenLayout={({ children }) => (
        <Suspense fallback={<TabToCome />}>
          <ErrorBoundary standIn={FailedPage}>{children}</ErrorBoundary>
        </Suspense>
      )}
    >
      {shown.map((name) => {
        const tab = tabs.find((other) => other.name === name);
        if (!tab) throw new Error(`No area has a screen for the tab "${name}"`);
        const point = name === "Home" ? params?.point : undefined;
        return (
          <HomeTabs.Screen
            key={name}
            name={name}
            component={tab.component}
            initialParams={point === undefined ? undefined : { point }}
          />
        );
      })}
    </HomeTabs.Navigator>
  );
}

/** The other tabs load unseen, and need not draw anything meanwhile. */
const TabToCome = () => useIsFocused() && <PageToCome />;
