import { expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { type ReactNode, useState } from "react";
import type { HostComponent } from "react-native";

import { OverlayHost, ScreenLayer } from "#/common/overlays/layers";
import { TextInput } from "#/common/widgets/textInput";

jest.mock("react-native/Libraries/Components/TextInput/TextInput", () =>
  jest.requireActual("react-native/Libraries/Components/TextInput/TextInput"),
);

/** How React Native replaces the text of a field on the phone. */
const { Commands } = jest.requireActual<{
  Commands: {
    setTextAndSelection: (field: HostComponent<object>, count: number, text: string) => void;
  };
}>("react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent");

const mockTexts = () => {
  const texts: string[] = [];
  jest.spyOn(Commands, "setTextAndSelection").mockImplementation((_field, _count, text) => {
    texts.push(text);
  });
  return texts;
};

const page = ({ children }: { children: ReactNode }) => children;

test.each([
  ["a page", page],
  ["a dialog", ScreenLayer],
])("a field of %s changes its text only when it is left", (_name, Place) => {
  const texts = mockTexts();
  const values: string[] = [];
  function Form() {
    const [value, setValue] = useState("");
    const take = (text: string) => {
      values.push(text);
      setValue(text);
    };
    return (
      <Place>
        <TextInput
          testID="field"
          value={value}
          maxLength={4}
          clean={(typed) => typed.trim().toUpperCase()}
          onChangeText={take}
        />
      </Place>
    );
  }
  const screen = render(
    <OverlayHost>
      <Form />
    </OverlayHost>,
  );
  const tell = (event: "onChange" | "onBlur", nativeEvent: object) =>
    act(() => void screen.getByTestId("field").props[event]({ nativeEvent }));

  for (const [at, text] of ["j", "jk", "jk7", " jk71"].entries())
    tell("onChange", { text, eventCount: at + 1 });
  expect(values).toEqual(["J", "JK", "JK7", "JK71"]);
  expect(texts).toEqual([]);
  tell("onBlur", {});
  expect(texts).toEqual(["JK71"]);

  // One letter too many shows at once that it isn't taken.
  tell("onChange", { text: "J0K71", eventCount: 5 });
  expect(values).toHaveLength(4);
  expect(texts).toEqual(["JK71", "JK71"]);
});

test("a field with a number pad shows its value with each digit", () => {
  const texts = mockTexts();
  function Form() {
    const [value, setValue] = useState("");
    return (
      <TextInput
        testID="field"
        keyboardType="number-pad"
        value={value}
        clean={(typed) => typed.replace(/\D/g, "").replace(/^(\d)(\d{3})$/, "$1,$2")}
        onChangeText={setValue}
      />
    );
  }
  const screen = render(<Form />);
  for (const [at, text] of ["100", "1000", "1000"].entries())
    act(
      () =>
        void screen
          .getByTestId("field")
          .props["onChange"]({ nativeEvent: { text, eventCount: at + 1 } }),
    );
  // The second time the comma was deleted, which changes no digit.
  expect(texts).toEqual(["1,000", "1,000"]);
});
