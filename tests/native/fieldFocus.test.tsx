import { expect, jest, test } from "@jest/globals";
import { act, fireEvent, render } from "@testing-library/react-native";
import {
  AccessibilityInfo,
  type HostInstance,
  Pressable,
  ScrollView,
  Text,
  TextInput,
  View,
} from "react-native";

import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { KeyboardScroll } from "#/platform/keyboard";

function Form() {
  const fields = useFieldFocus<"name" | "date">();
  return (
    <KeyboardScroll ref={fields.form}>
      <TextInput ref={fields.refOf("name")} />
      <Pressable ref={fields.refOf("date")} />
      <Text onPress={() => fields.focus("name")}>without name</Text>
      <Text onPress={() => fields.focus("date")}>without date</Text>
    </KeyboardScroll>
  );
}

test("a form scrolls to what it lacks, and opens the keyboard only for what is typed", () => {
  jest.useFakeTimers();
  for (const type of [View, TextInput])
    jest
      .spyOn(type.prototype as unknown as HostInstance, "measureLayout")
      .mockImplementation((_content, tell) => tell(0, 900, 300, 44));
  const type = jest.spyOn(TextInput.prototype as unknown as HostInstance, "focus");
  const read = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent");
  const screen = render(<Form />);
  const scroll = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance as ScrollView, "scrollTo");
  const send = (lack: string) => {
    fireEvent.press(screen.getByText(lack));
    act(() => jest.runAllTimers());
  };

  send("without date");
  expect(scroll).toHaveBeenLastCalledWith({ y: 820, animated: false });
  expect([type, read].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  send("without name");
  expect(scroll).toHaveBeenCalledTimes(2);
  expect([type, read].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
