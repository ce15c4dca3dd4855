// @vitest-environment happy-dom
import { act, cleanup, render } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { afterEach, expect, test, vi } from "vitest";

import { eloNumbers } from "../catalogue/products";
import { devicesState } from "../state/devices/selectors";
import { useModuleSelector } from "../state/hooks";
import { rootReducer } from "../state/rootReducer";
import { scanActions } from "../state/scan";
import { deviceActions } from "../state/tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "../state/tool/record";
import { PowerSource } from "../vocabulary/tools";
import { TavikICSignalFull } from "./icons";
import { NavigationCell } from "./navigationCell";
import { SwitchCell } from "./switchCell";
import { TavikBatteryText } from "./tavikBatteryText";
import { TavikPowerIcon } from "./tavikPowerIcon";

const drawn = vi.hoisted(() => vi.fn<(what: unknown) => void>());
vi.mock("#/common/widgets/text", () => ({
  Text: ({ children }: { children: unknown }) => {
    drawn(children);
    return null;
  },
}));
vi.mock("#/platform/drawing", () => ({
  Svg: ({ children }: { children: unknown }) => {
    drawn(children);
    return null;
  },
  Path: () => null,
}));

afterEach(cleanup);

const report = (id: string, batteryLevel = 70): PowerToolData => ({
  id,
  ptId: id,
  toolName: id,
  eloNumber: eloNumbers.dalmet,
  category: "DRILL",
  coinLow: false,
  isEloAwake: true,
  powerSource: PowerSource.BatteryPowered,
  batteryLevel,
  capabilities: {},
});

/** Draws anew with each report, as each changes the tool's record. */
const Tool = ({ tool }: { tool: DeviceRecord }) => (
  <>
    <TavikPowerIcon powerSource={tool.powerSource} batteryLevel={tool.batteryLevel} />
    <TavikBatteryText batteryLevel={tool.batteryLevel} size={14} />
    <TavikICSignalFull />
    <NavigationCell text={tool.toolName} />
    <SwitchCell text="Connection" value={tool.connected ?? false} />
  </>
);
const Page = () =>
  useModuleSelector(devicesState).map((tool) => <Tool key={tool.id} tool={tool} />);

test("2,000 scan reports redraw no widget whose values stay the same", () => {
  const store = createStore(rootReducer);
  const ids = ["a", "b", "c", "d", "e"];
  for (const id of ids) {
    store.dispatch(scanActions.scanDevicesFoundDevice(report(id)));
    store.dispatch(deviceActions.connectedToDevice({ id })(report(id)));
  }
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  const hear = (found: PowerToolData) =>
    act(() => void store.dispatch(scanActions.scanDevicesFoundDevice(found)));
  expect(drawn).toHaveBeenCalledWith("70%");
  drawn.mockClear();
  for (let at = 0; at < 400; at++) for (const id of ids) hear(report(id));
  expect(drawn).not.toHaveBeenCalled();
  hear(report("a", 69));
  expect(drawn).toHaveBeenCalledWith("69%");
});
