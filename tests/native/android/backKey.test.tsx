import { expect, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { DeviceEventEmitter, Text } from "react-native";

import { OverlayHost, showLayer } from "#/common/overlays/layers";
import { back } from "#/platform/back";

test("an open dialog gets the back key before the page", () => {
  const screen = render(
    <OverlayHost>
      <Text>page</Text>
    </OverlayHost>,
  );
  const pressed: string[] = [];
  act(
    () =>
      void showLayer(
        () => <Text>dialog</Text>,
        (close) => close(),
      ),
  );
  back.add(() => pressed.push("page") > 0);
  const press = () => act(() => DeviceEventEmitter.emit("hardwareBackPress"));

  press();
  expect(screen.queryByText("dialog")).toBeNull();
  expect(pressed).toEqual([]);
  press();
  expect(pressed).toEqual(["page"]);
});
