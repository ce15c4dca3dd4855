import { expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { type HostInstance, TextInput, View } from "react-native";

import { Loading } from "#/foundation/widgets/loading";

test("a page that waits for long takes no keys and is not read out, and then goes on as it was", () => {
  jest.useFakeTimers();
  const input = { isConnected: true, focus: jest.fn(), blur: jest.fn() };
  const form = { setNativeProps: jest.fn(), contains: (view: unknown) => view === input };
  Object.defineProperty(View.prototype, "parentElement", { value: { children: [form] } });
  const focused = jest.spyOn(TextInput.State, "currentlyFocusedInput");
  focused.mockReturnValue(input as unknown as HostInstance);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  const quick = render(<Loading />);
  wait(150);
  quick.unmount();
  wait(500);
  expect([input.blur, input.focus, form.setNativeProps].map(({ mock }) => mock.calls)).toEqual([
    [],
    [],
    [],
  ]);

  const long = render(<Loading />);
  wait(500);
  expect(input.blur).toHaveBeenCalledTimes(1);
  expect(form.setNativeProps).toHaveBeenLastCalledWith({
    accessibilityElementsHidden: true,
    importantForAccessibility: "no-hide-descendants",
  });
  focused.mockReturnValue(null as unknown as HostInstance);
  long.unmount();
  wait(500);
  expect(input.focus).toHaveBeenCalledTimes(1);
  expect(form.setNativeProps).toHaveBeenLastCalledWith({
    accessibilityElementsHidden: false,
    importantForAccessibility: "auto",
  });
});
