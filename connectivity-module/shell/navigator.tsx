import { StackRouter, type StackRouterOptions } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";

import { looks } from "#/common/looks/text";
import { preloadWhenIdle } from "#/common/navigation/lazyPage";
import { popToOpenPage } from "#/common/navigation/popToOpenPage";
import { pageOptions, stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { useRestored } from "#/common/store/useRestored";
import { Text } from "#/common/widgets/text";

import { tc } from "../host/texts";
import { useModuleParams } from "../ui/useModuleNavigation";
import { ModuleBanner } from "./moduleBanner";
import { PageWrapper } from "./pageWrapper";
import { connectivityRoutes } from "./routes";
import { connectivityStore, persistor } from "./store";

const Stack = stackNavigatorWith((options: StackRouterOptions) => {
  const router = StackRouter(options);
  return {
    ...router,
    getStateForAction: (state, action, config) =>
      router.getStateForAction(
        state,
        action.type === "NAVIGATE" ? popToOpenPage(action) : action,
        config,
      ),
  };
})();

/** The module's own pages, shown as a route of the app and as a tab of its home page. */
export function ConnectivityNavigator() {
  useEffect(() => preloadWhenIdle(Object.values(connectivityRoutes)), []);
  // The parameters with which the host opened the module. Every page gets them as well.
  const entryParams = useModuleParams<"landingPage">();
  const isRestored = useRestored(persistor);
  if (!isRestored) {
    return (
      <View style={styles.waiting}>
        <Text style={looks.body}>{`${tc("modal.loading.default")}...`}</Text>
      </View>
    );
  }
  return (
    <Provider store={connectivityStore}>
      <View style={styles.module}>
        <Stack.Navigator
          screenOptions={pageOptions}
          screenLayout={({ route, children }) => (
            <PageWrapper toolId={(route.params as { id?: string } | undefined)?.id}>
              {children}
            </PageWrapper>
          )}
        >
          {Object.entries(connectivityRoutes).map(([name, component]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              initialParams={entryParams}
              options={name === "toolInfoPage" ? { animation: "none" } : undefined}
            />
          ))}
        </Stack.Navigator>
        <ModuleBanner />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({
  module: { flex: 1 },
  waiting: { flex: 1, alignItems: "center", justifyContent: "center" },
});
