import { expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { Keyboard, Text } from "react-native";

import { showActionSheet } from "#/common/overlays/actionSheet";
import { showAlert } from "#/common/overlays/alert";
import { OverlayHost, showLayer } from "#/common/overlays/layers";

test("an open dialog hides the page from screen readers", () => {
  const screen = render(
    <OverlayHost>
      <Text>page</Text>
    </OverlayHost>,
  );
  let close = () => {};
  act(() => {
    close = showLayer(
      () => <Text>dialog</Text>,
      () => undefined,
    );
  });
  expect(screen.queryByText("page")).toBeNull();
  expect(screen.getByText("dialog")).toBeTruthy();
  act(() => close());
  expect(screen.queryByText("dialog")).toBeNull();
  expect(screen.getByText("page")).toBeTruthy();
});

test("neither a sheet nor an alert comes up behind the keyboard", () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, "dismiss");
  render(<OverlayHost />);
  act(() => {
    showActionSheet({ options: ["Cancel"], cancelIndex: 0, onChoose: () => {} });
  });
  expect(dismiss).toHaveBeenCalledTimes(1);
  act(() => {
    showAlert({ message: "Leave?", buttons: [{ text: "Yes" }] });
  });
  expect(dismiss).toHaveBeenCalledTimes(2);
});
