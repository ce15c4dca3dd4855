import { expect, jest, test } from "@jest/globals";
import { fireEvent, render } from "@testing-library/react-native";

import { TavikSlider } from "#/connectivity-module/ui/tavikSlider";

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
  const swipe = (actionName: string) =>
    fireEvent(slider(), "accessibilityAction", { nativeEvent: { actionName } });

  expect(slider()).toHaveAccessibilityValue({ text: "3" });
  swipe("increment");
  expect(slider()).toHaveAccessibilityValue({ text: "High" });
  swipe("increment");
  swipe("decrement");
  expect(onValueChange.mock.calls).toEqual([[4], [3]]);
});
