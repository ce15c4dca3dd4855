import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
  useTheme,
} from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { HomeTabBar } from "./HomeTabBar";

/** Much less than the library's own tabs, which members would wait for at each start. */
function Tabs(props: BottomTabNavigatorProps) {
  const { colors } = useTheme();
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
  const chosen = state.routes[state.index]!.key;
  const { tabBarStyle } = descriptors[chosen]!.options;
  const [opened, setOpened] = useState([chosen]);
  if (!opened.includes(chosen)) setOpened([...opened, chosen]);

  return render(
    <View style={styles.whole}>
      <View style={styles.whole}>
        {state.routes.map(({ key }) => {
          const page = descriptors[key]!;
          if (page.options.lazy && !opened.includes(key)) return null;
          return (
            <View
              key={key}
              aria-hidden={key !== chosen}
              style={[
                styles.page,
                { backgroundColor: colors.background },
                key !== chosen && styles.covered,
              ]}
            >
              {page.render()}
            </View>
          );
        })}
      </View>
      <HomeTabBar state={state} navigation={navigation} style={tabBarStyle} />
    </View>,
  );
}

/** The home page's tabs, with their bar below. Those that are not `lazy` are there before they are chosen. */
export const HomeTabs = (createNavigatorFactory(Tabs) as typeof createBottomTabNavigator)();

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: StyleSheet.absoluteFill,
  covered: { display: "none" },
});
