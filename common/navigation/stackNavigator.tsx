import type { BottomTabNavigationProp } from "@react-navigation/bottom-tabs";
import {
  type CommonNavigationAction,
  createNavigatorFactory,
  NavigationContext,
  type ParamListBase,
  type Router,
  type StackActionHelpers,
  StackActions,
  type StackActionType,
  type StackNavigationState,
  type StackRouterOptions,
  type TypedNavigator,
  useLocale,
  useNavigationBuilder,
} from "@react-navigation/native";
import type {
  StackNavigationEventMap,
  StackNavigationOptions,
  StackNavigatorProps,
  StackTypeBag,
} from "@react-navigation/stack";
import { type ReactNode, useContext, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { motion } from "#/platform/motion";
import { PageStack } from "#/platform/pageStack";
import { splashScreen } from "#/platform/splashScreen";

import { useNoSwipe } from "./useBackAction";

type State = StackNavigationState<ParamListBase>;
type Tab = BottomTabNavigationProp<ParamListBase>;

/** Makes stacks of pages. The router says what stays below a new page. */
export function stackNavigatorWith(
  router: (options: StackRouterOptions) => Router<State, CommonNavigationAction | StackActionType>,
) {
  function Stack(props: StackNavigatorProps) {
    const { direction } = useLocale();
    const { render, state, navigation, describe, descriptors } = useNavigationBuilder<
      State,
      StackRouterOptions,
      StackActionHelpers<ParamListBase>,
      StackNavigationOptions,
      StackNavigationEventMap
    >(router, props);

    // A stack within a page: a swipe leads one page back there, and not out of all of them.
    useNoSwipe(state.index > 0);
    const tab = useContext(NavigationContext) as Tab | undefined;
    // Another press of the tab that holds this stack leads back to the first page.
    useEffect(
      () =>
        tab?.addListener("tabPress", () => {
          const { index, key } = navigation.getState();
          if (tab.isFocused() && index > 0)
            navigation.dispatch({ ...StackActions.popToTop(), target: key });
        }),
      [tab, navigation],
    );
    return render(
      <Arrivals routes={state.routes}>
        <PageStack {...{ direction, state, navigation, describe, descriptors }} />
      </Arrivals>,
    );
  }
  return createNavigatorFactory(Stack) as <ParamList extends ParamListBase>() => TypedNavigator<
    StackTypeBag<ParamList>
  >;
}

const arrivalMs = 250;

/**
 * A page takes no touches while it comes in, nor when it comes back with a choice: the second of two quick presses is
 * not meant for it. After a mere return nothing is lost.
 */
function Arrivals({ routes, children }: { routes: State["routes"]; children: ReactNode }) {
  const [settled, setSettled] = useState(routes);
  const front = routes.at(-1);
  // What a page has been handed makes its entry a new one.
  const isComing = front?.key !== settled.at(-1)?.key && !settled.some((page) => page === front);
  useEffect(() => {
    const arrival = setTimeout(() => setSettled(routes), isComing ? arrivalMs : 0);
    return () => clearTimeout(arrival);
  }, [routes, isComing]);
  return (
    <View style={[styles.whole, isComing && !motion.reduced() && styles.untouchable]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 }, untouchable: { pointerEvents: "none" } });

/** How far from the edge a finger may begin to swipe a page away. Beyond it there may be a slider's thumb, which it drags. */
const edgePoints = 20;

/** The usual `screenOptions`: pages have headers of their own, and the first one is there without coming from a side. */
export const pageOptions = (): StackNavigationOptions => ({
  headerShown: false,
  gestureResponseDistance: edgePoints,
  animation: splashScreen.isOver() && !motion.reduced() ? "default" : "none",
});
