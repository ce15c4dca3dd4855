import { expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { DeviceEventEmitter, type HostInstance, StyleSheet, Text, View } from "react-native";

import { KeyboardSpace } from "#/platform/keyboard";

test("a form ends where the keyboard begins, wherever in the window it stands", () => {
  // Below a status bar of 24 and a header of 60, down to 780 of 812.
  jest
    .spyOn(View.prototype as unknown as HostInstance, "measureInWindow")
    .mockImplementation((tell) => tell(0, 84, 375, 696));
  const screen = render(
    <KeyboardSpace>
      <Text>form</Text>
    </KeyboardSpace>,
  );
  const room = () =>
    StyleSheet.flatten(screen.UNSAFE_getAllByType(View)[0]!.props.style).paddingBottom;
  const tell = (event: string, screenY: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

  tell("keyboardDidShow", 500);
  expect(room()).toBe(280);
  tell("keyboardDidHide", 812);
  expect(room()).toBe(0);
});
