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

import { useNoSwipe } from "./useBackAction";

type State = StackNavigationState<ParamListBase>;
type Tab = BottomTabNavigationProp<ParamListBase>;

/** Creates a stack navigator. The router decides which pages stay below a new one. */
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

    // For a stack inside a page: a swipe must go one page back in it, not leave the whole stack.
    useNoSwipe(state.index > 0);
    const tab = useContext(NavigationContext) as Tab | undefined;
    // Pressing the tab again goes back to the first page of its stack.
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
 * Ignore touches while a page slides in, or comes back with a choice: the second of two quick taps was not meant for
 * it. After a plain return every tap counts.
 */
function Arrivals({ routes, children }: { routes: State["routes"]; children: ReactNode }) {
  const [settled, setSettled] = useState(routes);
  const front = routes.at(-1);
  // New parameters also give an open page a new route object.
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

/** How far from the edge a swipe back can start. Further in, the finger may be dragging a slider's thumb. */
const edgePoints = 20;

/** Shared `screenOptions`. Pages draw their own headers. */
export const pageOptions = (): StackNavigationOptions => ({
  headerShown: false,
  gestureResponseDistance: edgePoints,
  animation: motion.reduced() ? "none" : "default",
});
