import { expect, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { DeviceEventEmitter, Text } from "react-native";

import { OverlayHost, showLayer } from "../../common/overlays/layers";
import { back } from "../../platform/back";

test("an open dialog hides the page from screen readers, and gets the back key first", () => {
  const screen = render(
    <OverlayHost>
      <Text>page</Text>
    </OverlayHost>,
  );
  const pressed: string[] = [];
  const dialog = () =>
    showLayer(
      () => <Text>dialog</Text>,
      (close) => close(),
    );
  act(() => void dialog());
  back.add(() => pressed.push("page") > 0);
  const press = () => act(() => DeviceEventEmitter.emit("hardwareBackPress"));

  expect(screen.queryByText("page")).toBeNull();
  expect(screen.getByText("dialog")).toBeTruthy();
  press();
  expect(screen.queryByText("dialog")).toBeNull();
  expect(screen.getByText("page")).toBeTruthy();
  expect(pressed).toEqual([]);
  press();
  expect(pressed).toEqual(["page"]);
});
