import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers } from "../catalogue/products";
import { devicesToAdd, toolToResolve } from "./addTools";
import { addToolsFlows } from "./addToolsFlows";
import { devicesActions } from "./devices/devices";
import type { Environment } from "./environment";
import { createModuleStore } from "./moduleStore";
import { pageActions } from "./pages";
import { scanActions } from "./scan";
import { deviceActions } from "./tool/deviceActions";
import type { PowerToolData } from "./tool/record";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const { mountAddToolsPage, unmountAddToolsPage } = pageActions;
const { performClearNoSeeDevice } = devicesActions;

/** A store with the flows of the page for adding tools. `see` simulates a scan report. */
function page() {
  const navigate = vi.fn<(page: string) => void>();
  const environment = { navigation: { navigate } } as unknown as Environment;
  const store = createModuleStore(environment, addToolsFlows);
  const { dispatch } = store;
  const report = (id: string, rssi?: number, more?: Partial<PowerToolData>): PowerToolData => ({
    id,
    ptId: id,
    toolName: id,
    eloNumber: eloNumbers.dalmet,
    baretoolNumber: "",
    category: "DRILL",
    coinLow: false,
    isEloAwake: true,
    isConnectedToMobileClient: false,
    rssi,
    capabilities: {},
    ...more,
  });
  return {
    dispatch,
    state: () => store.getState(),
    navigate,
    report,
    see: (...seen: Parameters<typeof report>) =>
      dispatch(scanActions.scanDevicesFoundDevice(report(...seen))),
    shown: () =>
      devicesToAdd(store.getState())
        .map(({ id }) => id)
        .join(""),
  };
}

test("new tools are shown at once, and every five seconds the strongest comes first", () => {
  const { dispatch, report, see, shown } = page();
  for (const id of ["a", "b", "c"]) see(id, -70);
  see("x", -40, { isConnectedToMobileClient: true });
  see("y", -40, { isEloAwake: false });
  dispatch(deviceActions.connectedToDevice({ id: "c" })(report("c", -40)));
  expect(shown()).toBe("");
  dispatch(mountAddToolsPage());
  expect(shown()).toBe("ab");

  see("d", -50);
  see("e", -90);
  vi.advanceTimersByTime(10_000);
  expect(shown()).toBe("abde");

  // The mean of "a" is -65. "d" sends no new report, so its last signal counts.
  see("a", -60);
  see("a", -70);
  // The first report has no signal, and must not count towards the mean.
  see("e");
  see("e", -55);
  see("c", -30);
  vi.advanceTimersByTime(4999);
  expect(shown()).toBe("abde");
  vi.advanceTimersByTime(1);
  expect(shown()).toBe("deab");

  // Each interval counts only its own reports. Tools without one keep their last signal.
  see("b", -30);
  vi.advanceTimersByTime(5000);
  expect(shown()).toBe("bdea");
  see("b", -80, { isEloAwake: false });
  vi.advanceTimersByTime(5000);
  expect(shown()).toBe("dea");

  dispatch(unmountAddToolsPage());
  expect(shown()).toBe("");
  expect(vi.getTimerCount()).toBe(0);
  dispatch(mountAddToolsPage());
  expect(shown()).toBe("ade");
});

test("tools that have all fallen silent leave the list", () => {
  const { dispatch, see, shown } = page();
  see("a", -70);
  dispatch(mountAddToolsPage());
  vi.advanceTimersByTime(10_000);
  see("b", -50);
  vi.advanceTimersByTime(10_000);
  dispatch(performClearNoSeeDevice(16_100));
  expect(shown()).toBe("b");
  vi.advanceTimersByTime(10_000);
  dispatch(performClearNoSeeDevice(16_100));
  expect(shown()).toBe("");
});

test("a choice of a repaired tool's model ends with the page", () => {
  const { dispatch, state, see } = page();
  see("a", -70);
  dispatch(mountAddToolsPage());
  dispatch(deviceActions.resolveRepairedDevice({ id: "a" })());
  expect(toolToResolve(state())?.id).toBe("a");
  dispatch(unmountAddToolsPage());
  expect(toolToResolve(state())).toBeUndefined();
});

test("both buttons of the landing page lead to new tools", () => {
  const { dispatch, navigate } = page();
  dispatch(pageActions.emptyViewButtonTapped());
  dispatch(pageActions.addToolsButtonTapped());
  expect(navigate.mock.calls).toEqual([["addToolsPage"], ["addToolsPage"]]);
});
