import { expect, jest, test } from "@jest/globals";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";

import { OverlayHost } from "#/common/overlays/layers";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { AppUpdate } from "#/foundation/widgets/appUpdate";
import { device } from "#/platform/device";

test("a phone in China gets the app's new version from the store of its maker", () => {
  jest.useFakeTimers();
  device.brand = "Xiaomi";
  mainStore.dispatch(appActions.setConsumerInfo({ id: 1, country: "CN" } as ConsumerInfo));
  const opened = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  render(
    <OverlayHost>
      <AppUpdate onLater={() => undefined} />
    </OverlayHost>,
  );
  // Until it has faded in, the card takes no presses.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole("button", { name: "Update Now" }));
  expect(opened.mock.calls).toEqual([["mimarket://details?id=com.tradeloom.consumer"]]);
});
