import { expect, jest, test } from "@jest/globals";
import { fireEvent, render } from "@testing-library/react-native";
import type { ComponentType } from "react";

import { ToolGallery } from "#/connectivity-module/screens/gallery";
import { TavikSlider } from "#/connectivity-module/ui/tavikSlider";

test("a phone renders every widget of the tools' pages", () => {
  expect(render(<ToolGallery />).getByText("Digits")).toBeTruthy();
});

test("the phone's slider tells where it is let go, and each step of a screen reader", () => {
  const onValueChange = jest.fn();
  const scale = { value: 2, minimumValue: 0, maximumValue: 4, step: 1 };
  const screen = render(
    <TavikSlider {...scale} minimumText="Low" maximumText="High" onValueChange={onValueChange} />,
  );
  const slider = screen.UNSAFE_getByType("RNCSlider" as unknown as ComponentType);
  const tell = (event: string, value: number) =>
    fireEvent(slider, `onRNCSlider${event}`, { nativeEvent: { value } });

  tell("SlidingStart", 2);
  tell("ValueChange", 4);
  expect(onValueChange).not.toHaveBeenCalled();
  tell("SlidingComplete", 4);
  tell("ValueChange", 3);
  expect(onValueChange.mock.calls).toEqual([[4], [3]]);
});
