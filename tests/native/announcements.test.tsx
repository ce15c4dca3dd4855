import { beforeEach, expect, jest, test } from "@jest/globals";
import { NavigationContext } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import type { ContextType } from "react";
import { AccessibilityInfo, Text } from "react-native";

import { Toast } from "#/common/overlays/toast";
import { LiveRegion } from "#/common/widgets/liveRegion";

const announced = jest.spyOn(AccessibilityInfo, "announceForAccessibilityWithOptions");
const said = () => announced.mock.calls.map(([text]) => text);
beforeEach(() => {
  announced.mockClear();
});

const region = (text?: string, times?: number) => (
  <LiveRegion text={text} times={times}>
    {text !== undefined && <Text>{text}</Text>}
  </LiveRegion>
);

test("a phone says each message that appears, and one that a toast has told only once", () => {
  jest.useFakeTimers();
  const { rerender } = render(region());
  expect(said()).toEqual([]);
  rerender(region("Wrong tax number"));
  rerender(region("Wrong tax number"));
  expect(said()).toEqual(["Wrong tax number"]);

  act(() => void Toast.info("No network"));
  rerender(region("No network"));
  expect(said()).toEqual(["Wrong tax number", "No network"]);

  rerender(region());
  jest.advanceTimersByTime(5000);
  rerender(region("No network"));
  expect(said()).toEqual(["Wrong tax number", "No network", "No network"]);
});

test("a mistake that is made again is said again", () => {
  jest.useFakeTimers();
  const { rerender } = render(region("Add an address", 1));
  jest.advanceTimersByTime(2000);
  rerender(region("Add an address", 2));
  expect(said()).toEqual(["Add an address", "Add an address"]);
});

test("a page that another one covers keeps silent", () => {
  const covered = { isFocused: () => false } as ContextType<typeof NavigationContext>;
  render(<NavigationContext value={covered}>{region("No results")}</NavigationContext>);
  expect(said()).toEqual([]);
});
