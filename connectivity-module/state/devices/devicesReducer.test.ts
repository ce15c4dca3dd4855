import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers, toolNames } from "../../catalogue/products";
import { commonActions } from "../common/common";
import { rootReducer } from "../rootReducer";
import type { ConnectivityRootState, ModuleAction } from "../rootState";
import { scanActions } from "../scan";
import { deviceActions } from "../tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "../tool/record";
import { devicesActions } from "./devices";
import * as select from "./selectors";

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }));
afterEach(() => void vi.useRealTimers());

const report = (id: string, more?: Partial<PowerToolData>): PowerToolData => ({
  id,
  ptId: id,
  toolName: "advertised",
  eloNumber: eloNumbers.dalmet,
  baretoolNumber: "",
  category: "DRILL",
  coinLow: false,
  isEloAwake: true,
  isConnectedToMobileClient: false,
  capabilities: {},
  ...more,
});

/** Keeps a store's state and applies actions to it. */
function tools() {
  let state: ConnectivityRootState = rootReducer(undefined, commonActions.leaveConnectivity());
  const act = (...actions: ModuleAction[]) => {
    state = actions.reduce(rootReducer, state);
  };
  return {
    act,
    see: (...ids: string[]) => {
      act(...ids.map((id) => scanActions.scanDevicesFoundDevice(report(id))));
    },
    connect: (...ids: string[]) => {
      act(...ids.map((id) => deviceActions.connectedToDevice({ id })(report(id))));
    },
    ids: (which: (state: ConnectivityRootState) => readonly DeviceRecord[] = select.devicesState) =>
      which(state)
        .map(({ id }) => id)
        .join(""),
    tool: (id: string) => select.lookupDevice(id, state),
    state: () => state,
  };
}

test("a tool is found with what the app knows of its model, and refreshed by further reports", () => {
  const { act, tool } = tools();
  const found = report("a", {
    baretoolNumber: "3601NF0160",
    eloNumber: eloNumbers.wistel,
    capabilities: {
      BATTERY_LEVEL: { name: "BATTERY_LEVEL", readable: true, writeable: false, value: 50 },
    },
    rssi: -50,
  });
  act(scanActions.scanDevicesFoundDevice(found));
  expect(tool("a")).toMatchObject({
    toolName: "advertised",
    codeName: "wistel",
    isRepaired: false,
    lastScannedDate: 1_000_000,
  });

  vi.advanceTimersByTime(500);
  act(scanActions.scanDevicesFoundDevice({ ...found, rssi: -60, capabilities: {} }));
  expect(tool("a")).toMatchObject({
    rssi: -60,
    lastScannedDate: 1_000_500,
    codeName: "wistel",
    capabilities: found.capabilities,
  });

  act(scanActions.scanDevicesFoundDevice({ ...found, rssi: -70, eloNumber: "no such" }));
  expect(tool("a")?.rssi).toBe(-60);
});

test("a repaired tool may be any model of its family, and is the one that the member chooses", () => {
  const { act, tool } = tools();
  act(
    scanActions.scanDevicesFoundDevice(report("only", { eloNumber: eloNumbers.quorlen })),
    scanActions.scanDevicesFoundDevice(report("many", { eloNumber: eloNumbers.wistel })),
  );
  expect(tool("only")).toMatchObject({ isRepaired: true, codeName: "quorlen" });

  const selections = tool("many")?._status?.toolSelections ?? [];
  expect(selections.map(({ toolName }) => toolName)).toEqual(Object.values(toolNames.wistel));
  expect(tool("many")).toMatchObject({ isRepaired: true, image: selections[0]?.image });
  expect(tool("many")).not.toHaveProperty("codeName");

  act(deviceActions.repairedDeviceResolved({ id: "many" })(selections[1]!));
  const chosen = { codeName: "wistel", toolName: selections[1]?.toolName };
  expect(tool("many")).toMatchObject(chosen);
  const again = report("many", { eloNumber: eloNumbers.wistel });
  act(
    deviceActions.connectedToDevice({ id: "many" })(again),
    scanActions.scanDevicesFoundDevice(again),
  );
  expect(tool("many")).toMatchObject(chosen);
});

test("a sweep drops what has gone, but none of the member's tools and none that is being added", () => {
  const { act, see, connect, ids, tool } = tools();
  see("a", "b", "c", "d", "e");
  connect("a", "b");
  act(
    deviceActions.disconnectedFromDevice({ id: "b" })("AUTO"),
    devicesActions.passedPreCheckForConnection({ id: "c" }),
    deviceActions.resolveRepairedDevice({ id: "d" })(),
  );
  vi.advanceTimersByTime(20_000);
  see("f");
  act(devicesActions.performClearNoSeeDevice(16_100));
  expect(ids()).toBe("abcdf");
  expect(["a", "b", "c", "f"].map((id) => tool(id)?.lastScannedDate)).toEqual([
    1_000_000,
    null,
    null,
    1_020_000,
  ]);
});

test("a sweep finds what has gone although the clock was set back", () => {
  const { act, see, ids } = tools();
  see("a");
  vi.setSystemTime(500_000);
  see("b");
  act(devicesActions.performClearNoSeeDevice(16_100));
  expect(ids()).toBe("b");
});

test("a position is for connected tools, and a removed tool is found again as a new one", () => {
  const { act, see, connect, ids, tool } = tools();
  const place = { latitude: 1, longitude: 2, accuracy: 3, time: 4 };
  see("a", "b");
  connect("a");
  act(devicesActions.updateDevicesGeolocation(place));
  expect(tool("a")?.geolocation).toBe(place);
  expect(tool("b")?.geolocation).toBeUndefined();
  act(devicesActions.updateDevicesGeolocation(null), devicesActions.removeDevice(tool("a")!));
  expect(ids()).toBe("b");
  see("a");
  expect(ids(select.scannedDevices)).toBe("ba");
});

test("the member's tools: connected ones first, then free ones, then those with another phone", () => {
  const { act, see, connect, ids, state } = tools();
  act(commonActions.checkBluetoothAvailabilityResult(true));
  see("a", "b", "c", "d", "e", "x");
  for (const id of "abcde") {
    vi.advanceTimersByTime(1);
    connect(id);
  }
  expect(select.precheckForConnection(state())).toBe(false);
  const seenElsewhere = scanActions.scanDevicesFoundDevice(
    report("e", { isConnectedToMobileClient: true }),
  );
  act(
    ...["b", "c", "d", "e"].map((id) => deviceActions.disconnectedFromDevice({ id })("AUTO")),
    seenElsewhere,
  );
  expect(ids(select.myDevices)).toBe("adcbe");
  expect(ids((now) => select.devicesState(now).filter(select.isToAutoConnect))).toBe("bcd");
  expect(select.precheckForConnection(state())).toBe(true);

  vi.advanceTimersByTime(20_000);
  see("c");
  act(seenElsewhere, devicesActions.performClearNoSeeDevice(16_100));
  expect([ids(select.toolAvailable), ids(select.toolNotAvailable)]).toEqual(["ace", "db"]);
  act(commonActions.bleAdapterStateChanged("PoweredOff"));
  expect([ids(select.toolAvailable), ids(select.toolNotAvailable)]).toEqual(["", "adcbe"]);
});
