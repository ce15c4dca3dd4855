import { expect, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { Text } from "react-native";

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
