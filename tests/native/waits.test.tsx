import { expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { type HostInstance, TextInput, View } from "react-native";

import { Loading } from "#/foundation/widgets/loading";
import { shadedPresses } from "#/platform/coverable/shade.native";

test("a page that waits takes no presses, after a while no keys, and then goes on as it was", () => {
  jest.useFakeTimers();
  const input = { isConnected: true, focus: jest.fn(), blur: jest.fn() };
  const page = { contains: (view: unknown) => view === input };
  Object.defineProperty(View.prototype, "parentElement", { value: page });
  Object.defineProperty(View.prototype, "contains", { value: () => false });
  const focused = jest.spyOn(TextInput.State, "currentlyFocusedInput");
  focused.mockReturnValue(input as unknown as HostInstance);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  /** Whether a press without a finger arrives. */
  const isPressed = (target: unknown = input) => {
    const stopPropagation = jest.fn();
    shadedPresses.onClickCapture({ target: target as HostInstance, stopPropagation });
    return stopPropagation.mock.calls.length === 0;
  };

  const quick = render(<Loading />);
  expect(isPressed()).toBe(false);
  expect(isPressed("the way back")).toBe(true);
  wait(150);
  quick.unmount();
  wait(500);
  expect(isPressed()).toBe(true);
  expect(input.blur).not.toHaveBeenCalled();
  expect(input.focus).not.toHaveBeenCalled();

  const long = render(<Loading />);
  wait(500);
  expect(input.blur).toHaveBeenCalledTimes(1);
  focused.mockReturnValue(null as unknown as HostInstance);
  long.unmount();
  wait(500);
  expect(input.focus).toHaveBeenCalledTimes(1);
});
