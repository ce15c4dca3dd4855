// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { afterEach, expect, test, vi } from "vitest";

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { commonActions, precheckForAction } from "#/connectivity-module/state/common/common";
import { nfcActions } from "#/connectivity-module/state/nfc/nfc";
import { rootReducer } from "#/connectivity-module/state/rootReducer";
import type { ModuleAction } from "#/connectivity-module/state/rootState";
import { scanActions } from "#/connectivity-module/state/scan";
import type { Capabilities, CapabilityValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { ModeOfOperation } from "#/connectivity-module/state/tool/settingNumbers";

import { ToolFeatureCells } from "./toolFeatureCells";

const drawn = vi.hoisted(() => vi.fn<(text: unknown) => void>());
vi.mock("#/common/widgets/text", () => ({
  Text: ({ children }: { children: string }) => {
    drawn(children);
    return children;
  },
}));

afterEach(cleanup);

const id = "a1b2c3";
const capabilitiesOf = (values: CapabilityValues) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
  ) as Capabilities;
const reportOf = (model: keyof typeof eloNumbers, values: CapabilityValues = {}) => ({
  id,
  ptId: id,
  toolName: model,
  eloNumber: eloNumbers[model],
  capabilities: capabilitiesOf(values),
});

/** Renders the settings of a tool with a store that runs no flows. */
function show(model: keyof typeof eloNumbers, meeting: ModuleAction[]) {
  const store = createStore(rootReducer);
  const send = (action: ModuleAction) => act(() => void store.dispatch(action));
  meeting.forEach(send);
  const asked = vi.spyOn(store, "dispatch");
  render(
    <Provider store={store}>
      <ToolFeatureCells id={id} features={getToolUIConfigByElo(eloNumbers[model]).detail.feature} />
    </Provider>,
  );
  return { send, asked };
}

function showConnected(model: keyof typeof eloNumbers, values: CapabilityValues) {
  const report = { ...reportOf(model, values), category: "DRILL", coinLow: false } as const;
  const found = scanActions.scanDevicesFoundDevice(report);
  return { ...show(model, [found, deviceActions.connectedToDevice({ id })(report)]), found };
}

test("a setting that changes redraws its own row, and a report of the tool none", () => {
  const { send, found } = showConnected("quorlen", {
    TOOL_COMO_BATTERY_SAVER_ON: false,
    TOOL_WORKLIGHT_AFTERGLOW_DURATION: 10,
  });
  expect(drawn).toHaveBeenCalledWith("10 sec.");
  drawn.mockClear();
  send({ ...found, device: { ...found.device, rssi: -80, batteryLevel: 12 } });
  expect(drawn).not.toHaveBeenCalled();
  const changed = capabilitiesOf({ TOOL_WORKLIGHT_AFTERGLOW_DURATION: 20 });
  send(deviceActions.deviceCapabilitiesReadSuccessful({ id })(changed));
  expect(drawn.mock.calls.flat()).toEqual(["Work Light", "20 sec."]);
});

test("rows lead to their pages while the tool can be set", () => {
  const { send, asked } = showConnected("quorlen", {});
  const press = () => fireEvent.click(screen.getByRole("button", { name: /User Interface/ }));
  press();
  const open = commonActions.navigateToPage("userInterfaceDetail", { id });
  expect(asked.mock.calls).toEqual([[open]]);
  send(deviceActions.disconnectedFromDevice({ id })());
  asked.mockClear();
  press();
  expect(asked).not.toHaveBeenCalled();
});

test("rows of an NFC tool lead on at any time, but to its torque only those who may set that", () => {
  const read = nfcActions.nfcToolReadSuccessful({ ...reportOf("noctarin"), uid: "04" });
  const { asked } = show("noctarin", [read]);
  fireEvent.click(screen.getByRole("button", { name: "Favorite Torque Levels" }));
  fireEvent.click(screen.getByRole("button", { name: /Torque Adjustment Lock/ }));
  const levels = { id, levelsCount: 13 };
  const torque = commonActions.navigateToPage("torqueLevelDetailNoJointType", { id });
  expect(asked.mock.calls).toEqual([
    [commonActions.navigateToPage("favoriteTorqueLevelsDetail", levels)],
    [precheckForAction(torque, undefined, { checkToolLockAdmin: { id } })],
  ]);
});

test("flight mode shows what is being written, high-altitude mode what the tool reports", () => {
  const position = () => screen.getByRole<HTMLInputElement>("switch").checked;
  const flip = () => fireEvent.click(screen.getByRole("switch"));
  const written = (asked: { mock: { calls: unknown[][] } }) =>
    asked.mock.calls.map(([action]) => (action as { capabilities?: object }).capabilities);

  const dalmet = showConnected("dalmet", { TOOL_COMO_BATTERY_SAVER_ON: false });
  flip();
  expect(written(dalmet.asked)).toEqual([{ TOOL_COMO_BATTERY_SAVER_ON: true }]);
  expect(position()).toBe(true);
  dalmet.send(deviceActions.deviceCapabilitiesWriteFailed({ id })("refused", 1));
  expect(position()).toBe(false);
  cleanup();

  const selvane = showConnected("selvane", {});
  flip();
  expect(position()).toBe(false);
  const activeModeOfOperation = ModeOfOperation.HIGH_ALTITUDE;
  selvane.send(deviceActions.deviceToolInfoUpdated({ id })({ activeModeOfOperation }));
  expect(position()).toBe(true);
  selvane.asked.mockClear();
  flip();
  expect(written(selvane.asked)).toEqual([{ POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: 2 }]);
});
