// @vitest-environment happy-dom
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  StackRouter,
} from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";

import { stackNavigatorWith } from "./stackNavigator";

type Pages = { list: { chosen: number } | undefined; entry: undefined };
const Stack = stackNavigatorWith(StackRouter)<Pages>();

function takesTouches(text: string): boolean {
  for (let at: Element | null = screen.getByText(text); at; at = at.parentElement)
    if (getComputedStyle(at).pointerEvents === "none") return false;
  return true;
}

test("the second of two quick presses does not reach the page that the first one leads to", () => {
  vi.useFakeTimers();
  const navigation = createNavigationContainerRef<Pages>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: "none" }}>
        <Stack.Screen name="list">{() => <Text>List</Text>}</Stack.Screen>
        <Stack.Screen name="entry">{() => <Text>Entry</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(takesTouches("List")).toBe(true);

  act(() => navigation.navigate("entry"));
  expect(takesTouches("Entry")).toBe(false);
  act(() => void vi.advanceTimersByTime(250));
  expect(takesTouches("Entry")).toBe(true);

  // Nothing is lost on the way back.
  act(() => navigation.goBack());
  expect(takesTouches("List")).toBe(true);

  // A press on a choice leads back, too.
  act(() => navigation.navigate("entry"));
  act(() => void vi.advanceTimersByTime(250));
  act(() => navigation.dispatch(StackActions.popTo("list", { chosen: 1 })));
  expect(takesTouches("List")).toBe(false);
  act(() => void vi.advanceTimersByTime(250));
  expect(takesTouches("List")).toBe(true);
  vi.useRealTimers();
});
