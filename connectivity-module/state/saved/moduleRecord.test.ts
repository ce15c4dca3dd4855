import { asyncScheduler, EMPTY } from "rxjs";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { memoryStorage } from "#/platform/keyValue/memoryStorage";

import { eloNumbers, toolNames } from "../../catalogue/products";
import { devicesActions } from "../devices/devices";
import type { Environment } from "../environment";
import { iotActions } from "../iot/iot";
import { moduleActions } from "../module";
import { createModuleStore } from "../moduleStore";
import type { ConnectivityState } from "../rootState";
import { sharedActions } from "../shared";
import { termsActions } from "../termsAndConditions";
import type { DeviceRecord } from "../tool/record";
import { persistModule, persistRegion } from "./moduleRecord";

/** Earlier versions saved everything under this key. */
const formerKey = "connectivity";
const [drillKey, sharedKey] = ["connectivity.tool.A1", "connectivity.shared"];
let phone: ReturnType<typeof memoryStorage>;
const secrets = {
  seal: async (text: string) => Buffer.from(text).toString("hex"),
  open: async (sealed: string) => Buffer.from(sealed, "hex").toString(),
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-03-10T12:00:00") });
  phone = memoryStorage(new Map([["root", "the host's own"]]));
  vi.spyOn(console, "warn").mockReturnValue();
});
afterEach(() => void vi.useRealTimers());

async function start() {
  const store = createModuleStore(
    { scheduler: asyncScheduler } as unknown as Environment,
    () => EMPTY,
  );
  const persistor = persistModule(store, phone.storage, secrets);
  await vi.advanceTimersByTimeAsync(5000);
  expect(persistor.isRestored()).toBe(true);
  return { ...store, persistor, connectivity: () => store.getState().connectivity };
}

/** Puts tools into the store as if they had been connected there. */
const met = (state: ConnectivityState, ...devices: DeviceRecord[]) =>
  moduleActions.rehydrated({ ...state, devices });

const token = 7_654_321_012_345;
const drill = {
  id: "A1",
  ptId: "A1",
  _comoId: "A1",
  eloNumber: eloNumbers.quorlen,
  toolName: toolNames.quorlen.RVT18V,
  codeName: "quorlen",
  serialNumber: "S",
  updatedDate: 9,
  lastSeenDate: 1700,
  connected: true,
  accessToken: token,
  rssi: -50,
  capabilities: {},
  _status: { connecting: true },
} as DeviceRecord;

test("a restart brings the member's tools back, out of reach, and no token can be read on the disk", async () => {
  const { dispatch, connectivity } = await start();
  dispatch(iotActions.backupHistoryData(5, [drill]));
  dispatch(sharedActions.hiddenNFCAreaPrompt());
  dispatch(termsActions.agreeToTermsAndConditions("v1.0.2"));
  const { lastSeenDate: _none, ...near } = drill;
  dispatch(met(connectivity(), { ...near, id: "B2" }, drill));
  await vi.advanceTimersByTimeAsync(2000);
  expect([...phone.disk.keys()].filter((key) => key.includes("tool"))).toEqual([drillKey]);
  expect([...phone.disk.values()].join()).not.toContain(String(token));

  const restored = (await start()).connectivity();
  expect(restored.devices).toEqual([
    expect.objectContaining({
      id: "A1",
      accessToken: token,
      connected: false,
      lastScannedDate: null,
      numberOfConnectionError: 0,
      image: "quorlen/rvt18v",
      _status: {},
    }),
  ]);
  expect(restored.iot.lastSyncDate).toBe(5);
  expect(restored.iot.historyDataToSync).toMatchObject({ "null-S-9": { id: "A1", trySync: 3 } });
  expect(restored.shared).toEqual({ isNFCAreaPromptHidden: true });
  expect(restored.termsAndConditions.version).toBe("v1.0.2");
  expect(phone.disk.get("root")).toBe("the host's own");
});

test("a record of the first version is read under today's names, and sealed at once", async () => {
  const capabilities = {
    MCU_DATALOG__SWITCH_CYCLES_COUNTER: { name: "old", value: "12" },
    MCU_DATALOG__CUTOFF_HISTOGRAM: { name: "old", value: "1,2,3" },
    MOTOR_ROTATION_SPEED: { name: "old", value: 900 },
    MOTOR_RPM: { name: "MOTOR_RPM", value: 1000 },
    LED_BRIGHTNESS: { name: "LED_BRIGHTNESS", value: 3 },
    LED_STATUS: { name: "LED_STATUS" },
    TOOL_LOCK: { name: "TOOL_LOCK" },
  };
  const old = { ...drill, id: "old", _comoId: undefined, capabilities };
  const snapshot = { ...old, serialNumber: "S", updatedDate: 9 };
  const historyDataToSync = { a: [snapshot, { ...snapshot, updatedDate: 10 }], b: [snapshot] };
  // The same tool, saved with its previous Bluetooth module.
  const before = { ...old, id: "older", lastSeenDate: 1600 };
  const iotBefore = { lastSyncDate: 3, historyDataToSync };
  phone.disk.set(formerKey, JSON.stringify({ devices: [old, before], iot: iotBefore }));

  const { devices, iot } = (await start()).connectivity();
  expect(devices).toMatchObject([{ id: "A1", _comoId: "old", accessToken: token }]);
  expect(devices[0]?.capabilities).toEqual({
    MOTOR_SWITCH_TOTAL_CYCLES: { name: "MOTOR_SWITCH_TOTAL_CYCLES", value: 12 },
    TOOL_CUTOFF_HISTOGRAM: { name: "TOOL_CUTOFF_HISTOGRAM", value: [1, 2, 3] },
    MOTOR_RPM: capabilities.MOTOR_RPM,
    LED_BRIGHTNESS: capabilities.LED_BRIGHTNESS,
    TOOL_LOCK: capabilities.TOOL_LOCK,
  });
  expect(Object.keys(iot.historyDataToSync)).toEqual(["null-S-9", "null-S-10"]);
  expect(iot.historyDataToSync["null-S-9"]).toMatchObject({ trySync: 3 });

  expect(phone.disk.get(formerKey)).toBe('{"version":3}');
  expect(phone.disk.get(drillKey)).not.toContain(String(token));
  const again = (await start()).connectivity();
  expect([again.devices, again.iot]).toEqual([devices, iot]);
});

describe("a record that the app cannot trust still lets the module start", () => {
  const odd = {
    toolAlerts: "none",
    capabilities: { TOOL_LOCK: null },
    userToolName: {},
    lastSeenDate: "odd",
  };
  const lacking = { ...drill, ...odd, _comoId: "", ptId: null };
  const { toolName: _none, ...nameless } = drill;
  test.each<[string, string, Partial<DeviceRecord>[]]>([
    ["without parts", JSON.stringify({ version: 2 }), []],
    [
      "with parts of another form",
      JSON.stringify({
        version: 2,
        devices: [null, 7, {}, nameless, lacking],
        iot: { historyDataToSync: [] },
        tracking: "x",
        shared: null,
      }),
      [{ id: "A1", toolAlerts: [], capabilities: {}, userToolName: undefined, lastSeenDate: 9 }],
    ],
    ["cut short", '{"version":2,"devices":[{', []],
  ])("%s", async (_case, text, tools) => {
    phone.disk.set(formerKey, text);
    const { connectivity, dispatch } = await start();
    expect(connectivity().devices).toMatchObject(tools);
    expect(connectivity()).toMatchObject({
      iot: { historyDataToSync: {} },
      tracking: {},
      shared: {},
    });
    dispatch(sharedActions.hiddenNFCAreaPrompt());
    await vi.advanceTimersByTimeAsync(0);
    expect(phone.disk.get(sharedKey)).toContain("isNFCAreaPromptHidden");
  });
});

test("the region outlives a restart", async () => {
  const first = await start();
  await persistRegion(first, phone.storage).restored;
  first.dispatch(moduleActions.setRegion("rap"));
  first.dispatch(moduleActions.setRegion(""));
  await vi.advanceTimersByTimeAsync(0);
  const next = await start();
  await persistRegion(next, phone.storage).restored;
  expect(next.getState().region).toBe("rap");
});

const family = "CMB/DRV 18V-90 C/FC Pro";
test.each([
  ["that it had, also under its family's name", family, "numbra4/drv18v90fc", "numbra4/drv18v90fc"],
  ["of its family where an earlier version kept a number", family, 17, "numbra4/cmb18v90c"],
  ["of its model", toolNames.numbra4.DRV18V90C, 17, "numbra4/drv18v90c"],
])("a repaired tool has the picture %s", async (_case, toolName, image, shown) => {
  const tool = { ...drill, eloNumber: eloNumbers.numbra4, toolName, image, isRepaired: true };
  phone.disk.set(formerKey, JSON.stringify({ version: 2, devices: [tool] }));
  const { devices } = (await start()).connectivity();
  expect(devices).toMatchObject([{ image: shown, thumbImage: shown }]);
});

/** Changes fields of the member's drill in the store. */
const change = (
  { dispatch, connectivity }: Awaited<ReturnType<typeof start>>,
  fields: Partial<DeviceRecord>,
) => {
  const others = connectivity().devices.filter(({ id }) => id !== drill.id);
  const known = connectivity().devices.find(({ id }) => id === drill.id) ?? drill;
  dispatch(met(connectivity(), { ...known, ...fields }, ...others));
};

test("a scan writes nothing, and changes are written at once, then every two seconds", async () => {
  const app = await start();
  const { persistor } = app;
  const written = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    return phone.writes.length;
  };
  change(app, {});
  expect(await written(0)).toBe(1);
  change(app, { batteryLevel: 50 });
  change(app, { batteryLevel: 49 });
  expect(await written(1999)).toBe(1);
  expect(await written(1)).toBe(2);

  await written(5000);
  for (let report = 0; report < 10; report++) {
    change(app, { rssi: -report, lastScannedDate: report, updatedDate: 100 + report, _status: {} });
    expect(await written(1000)).toBe(2);
  }
  persistor.flush();
  expect(await written(5000)).toBe(3);
  expect(phone.disk.get(drillKey)).toContain('"updatedDate":109');
  persistor.flush();
  expect(await written(5000)).toBe(3);

  change(app, { batteryLevel: 48 });
  change(app, { batteryLevel: 47 });
  expect(await written(0)).toBe(4);
  change(app, { batteryLevel: 46 });
  persistor.flush();
  expect(await written(0)).toBe(5);
  expect(phone.disk.get(drillKey)).toContain('"batteryLevel":46');

  // The app may also go to the background during a write.
  await written(2000);
  change(app, { batteryLevel: 45 });
  change(app, { batteryLevel: 44 });
  persistor.flush();
  expect(await written(0)).toBe(7);
  expect(phone.disk.get(drillKey)).toContain('"batteryLevel":44');
});

describe("with 40 well-used tools", () => {
  const value = Array.from({ length: 1500 }, (_none, bin) => bin * 1000);
  const names = Array.from({ length: 7 }, (_none, at) => `HISTOGRAM_${at}`);
  const capabilities = Object.fromEntries(names.map((name) => [name, { name, value }]));
  const tools = Array.from({ length: 40 }, (_none, at) => {
    const id = `A${at}`;
    return { ...drill, id, ptId: id, _comoId: id, lastSeenDate: 1700 + at, capabilities };
  }) as unknown as DeviceRecord[];
  const ids = (devices: readonly DeviceRecord[]) => devices.map(({ id }) => id).sort();
  /** Android can't read a larger row back. */
  const largestRow = 2_000_000;

  beforeEach(() => {
    phone.disk.set(formerKey, JSON.stringify({ version: 2, devices: tools }));
  });

  test("each gets a record of its own, and a change writes, a loss costs only that one", async () => {
    // If there is no room for the new records, the old one stays.
    const full = vi.spyOn(phone.storage, "setAll").mockRejectedValueOnce(new Error("full"));
    expect((await start()).connectivity().devices).toHaveLength(40);
    expect(phone.disk.get(formerKey)!.length).toBeGreaterThan(largestRow);
    full.mockRestore();

    await start();
    const sizes = [...phone.disk.values()].map((text) => text.length);
    expect(Math.max(...sizes)).toBeLessThan(largestRow / 20);

    const app = await start();
    phone.writes.length = 0;
    change(app, { batteryLevel: 7 });
    await vi.advanceTimersByTimeAsync(2000);
    expect(phone.writes).toEqual([[drillKey]]);
    app.dispatch(devicesActions.removeDevice(tools[2]!));
    await vi.advanceTimersByTimeAsync(2000);
    phone.disk.set("connectivity.tool.A3", "{ half a record");

    const next = await start();
    expect(ids(next.connectivity().devices)).toEqual(
      ids(tools.filter((_tool, at) => at !== 2 && at !== 3)),
    );
    await vi.advanceTimersByTimeAsync(2000);
    expect(phone.disk.get("connectivity.tool.A3")).toBe("{ half a record");
  });

  test("a storage that fails once, or for a whole start, loses none; one that is met again is known anew", async () => {
    phone.failNext(1);
    await start();
    const before = new Map(phone.disk);

    phone.failNext(Infinity);
    const app = await start();
    expect(app.connectivity().devices).toEqual([]);
    phone.failNext(0);
    app.dispatch(sharedActions.hiddenNFCAreaPrompt());
    app.dispatch(iotActions.syncSuccessful(5));
    await vi.advanceTimersByTimeAsync(2000);
    expect(phone.disk).toEqual(before);

    change(app, { capabilities: {}, lastSeenDate: 1800 });
    await vi.advanceTimersByTimeAsync(2000);
    const { devices, shared } = (await start()).connectivity();
    expect(ids(devices)).toEqual(ids(tools));
    expect(devices.find(({ id }) => id === drill.id)).toMatchObject({ lastSeenDate: 1800 });
    expect(shared).toEqual({});
  });

  test("a row that cannot be read costs its tool, and no other", async () => {
    await start();
    const { disk } = phone;
    vi.spyOn(phone.storage, "getAll").mockRejectedValue(new Error("row too big"));
    vi.spyOn(phone.storage, "get").mockImplementation(async (key) => {
      if (key === drillKey) throw new Error("row too big");
      return disk.get(key) ?? null;
    });
    expect((await start()).connectivity().devices).toHaveLength(39);
  });
});
