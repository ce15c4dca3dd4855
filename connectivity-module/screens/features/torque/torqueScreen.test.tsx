// @vitest-environment happy-dom
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps, ComponentType } from "react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { afterEach, expect, test } from "vitest";

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { nfcActions } from "#/connectivity-module/state/nfc/nfc";
import { rootReducer } from "#/connectivity-module/state/rootReducer";
import type { Capabilities, CapabilityValues } from "#/connectivity-module/state/tool/capabilities";

import FavouriteLevels from "./favoriteTorqueLevelsDetail";
import TorqueLevel from "./torqueLevelDetailNoJointType";

afterEach(cleanup);

const id = "a1b2c3";
const navigation = {
  isFocused: () => true,
  addListener: () => () => undefined,
} as unknown as ComponentProps<typeof NavigationContext>["value"];

/** A page of a tool that has told nothing of itself yet. */
function open(Page: ComponentType) {
  const store = createStore(rootReducer);
  const read = (values: CapabilityValues) => {
    const capabilities = Object.fromEntries(
      Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
    ) as Capabilities;
    const tool = { id, ptId: id, uid: "04", toolName: "noctarin", eloNumber: eloNumbers.noctarin };
    act(() => void store.dispatch(nfcActions.nfcToolReadSuccessful({ ...tool, capabilities })));
  };
  read({});
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: id, name: "page", params: { id } }}>
          <Page />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  );
  return { read };
}

const canApply = () =>
  screen.getByRole("button", { name: "Apply Settings" }).getAttribute("aria-disabled") !== "true";

test("nothing is written to a tool that nobody has read or chosen", () => {
  const { read } = open(TorqueLevel);
  expect(screen.getByText("N/A")).toBeTruthy();
  fireEvent.click(screen.getByRole("switch"));
  expect(canApply()).toBe(false);
  read({ IMPACT_CONTROL_SETTINGS: { impactControlModeId: 7 }, HMI_LOCK: { isHmiLocked: 0 } });
  expect(screen.getByText("7")).toBeTruthy();
  expect(screen.getByRole<HTMLInputElement>("switch").checked).toBe(true);
  expect(canApply()).toBe(true);
});

test("the first list of levels that a tool tells is there to be changed, and no later one", () => {
  const { read } = open(FavouriteLevels);
  const chosen = () =>
    screen.queryAllByRole("radio", { checked: true }).map(({ textContent }) => textContent);
  expect(screen.getByText("N/A")).toBeTruthy();
  expect(canApply()).toBe(false);
  read({ FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [0, 1, 1] } });
  read({ FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [1, 1, 1] } });
  expect(chosen()).toEqual(["On", "On", "Off"]);
  expect(canApply()).toBe(true);
});
