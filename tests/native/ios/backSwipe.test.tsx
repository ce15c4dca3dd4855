import { expect, test } from "@jest/globals";
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackRouter,
} from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import { Text } from "react-native";
import { PanGestureHandler } from "react-native-gesture-handler";

import { stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { useBackAction } from "#/common/navigation/useBackAction";
import { back } from "#/platform/back";

type Pages = { home: undefined; list: { search?: string } | undefined };
const Stack = stackNavigatorWith(StackRouter)<Pages>();

function List({ route, navigation }: StackScreenProps<Pages, "list">) {
  const search = route.params?.search;
  useBackAction(search ? () => navigation.setParams({ search: undefined }) : undefined);
  return <Text>{search ?? "all"}</Text>;
}

test("a page that answers the back key itself can't be swiped away meanwhile", () => {
  const navigation = createNavigationContainerRef<Pages>();
  const screen = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="home">{() => null}</Stack.Screen>
        <Stack.Screen name="list" component={List} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate("list"));
  const canBeSwiped = () => screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)!.props.enabled;
  expect(canBeSwiped()).toBe(true);
  act(() => navigation.dispatch(CommonActions.setParams({ search: "saw" })));
  expect(canBeSwiped()).toBe(false);
  act(() => void back.press!());
  expect(screen.getByText("all")).toBeTruthy();
  expect(canBeSwiped()).toBe(true);
});

test("a swipe never leads out of a page that has gone on to further ones of its own", () => {
  const Steps = stackNavigatorWith(StackRouter)<{ first: undefined; second: undefined }>();
  const navigation = createNavigationContainerRef<Pages>();
  const screen = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="home">{() => null}</Stack.Screen>
        <Stack.Screen name="list">
          {() => (
            <Steps.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
              <Steps.Screen name="first">{() => null}</Steps.Screen>
              <Steps.Screen name="second">{() => null}</Steps.Screen>
            </Steps.Navigator>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate("list"));
  const canBeLeft = () => screen.UNSAFE_getAllByType(PanGestureHandler)[1]!.props.enabled;
  expect(canBeLeft()).toBe(true);
  act(() => navigation.dispatch(CommonActions.navigate("second")));
  expect(canBeLeft()).toBe(false);
  act(() => navigation.goBack());
  expect(canBeLeft()).toBe(true);
});
