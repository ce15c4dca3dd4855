import { expect, jest, test } from "@jest/globals";
import { act, fireEvent, render } from "@testing-library/react-native";

import { OverlayHost } from "#/common/overlays/layers";
import { showWheelPicker } from "#/common/overlays/wheelPicker";
import { TavikSlider } from "#/connectivity-module/ui/tavikSlider";

const swipeOver = (adjustable: ReturnType<typeof render>["root"], ...actions: string[]) => {
  for (const actionName of actions)
    fireEvent(adjustable, "accessibilityAction", { nativeEvent: { actionName } });
};

test("VoiceOver names a slider and its value, and moves it step by step as far as it goes", () => {
  const onValueChange = jest.fn();
  const screen = render(
    <TavikSlider
      accessibilityLabel="Brightness"
      value={3}
      textOf={(value) => (value === 4 ? "High" : undefined)}
      minimumValue={0}
      maximumValue={4}
      step={1}
      onValueChange={onValueChange}
    />,
  );
  const slider = () => screen.getByRole("adjustable", { name: "Brightness" });

  expect(slider()).toHaveAccessibilityValue({ text: "3" });
  swipeOver(slider(), "increment");
  expect(slider()).toHaveAccessibilityValue({ text: "High" });
  swipeOver(slider(), "increment", "decrement");
  expect(onValueChange.mock.calls).toEqual([[4], [3]]);
});

test("VoiceOver turns a wheel row by row", () => {
  jest.useFakeTimers();
  const onConfirm = jest.fn();
  const screen = render(<OverlayHost />);
  act(() => {
    showWheelPicker({
      title: "Month",
      confirmText: "Confirm",
      cancelText: "Cancel",
      columns: [
        ["May", "June", "July"],
        ["2026", "2027"],
      ],
      chosen: [1, 1],
      onConfirm,
    });
  });
  // It takes no press while it comes up.
  act(() => jest.advanceTimersByTime(1000));
  const wheel = (at: number) => screen.getAllByRole("adjustable")[at]!;
  expect(wheel(0)).toHaveAccessibilityValue({ text: "June" });
  swipeOver(wheel(0), "increment", "increment");
  expect(wheel(0)).toHaveAccessibilityValue({ text: "July" });
  swipeOver(wheel(1), "decrement");
  fireEvent.press(screen.getByText("Confirm"));
  expect(onConfirm).toHaveBeenCalledWith([2, 0]);
});
