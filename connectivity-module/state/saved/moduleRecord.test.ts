import { asyncScheduler, EMPTY } from "rxjs";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { unreadableKey } from "../../../common/store/savedRecord";
import { eloNumbers, toolNames } from "../../catalogue/products";
import type { Environment } from "../environment";
import { iotActions } from "../iot/iot";
import { moduleActions } from "../module";
import { createModuleStore } from "../moduleStore";
import type { ConnectivityState } from "../rootState";
import { sharedActions } from "../shared";
import { termsActions } from "../termsAndConditions";
import type { DeviceRecord } from "../tool/record";
import { persistModule, persistRegion } from "./moduleRecord";

const key = "connectivity";
let disk: Map<string, string>;
let writes: number;
const storage = {
  get: async (name: string) => disk.get(name) ?? null,
  set: async (name: string, value: string) => {
    writes++;
    disk.set(name, value);
  },
  remove: async (name: string) => void disk.delete(name),
};
const secrets = {
  seal: async (text: string) => Buffer.from(text).toString("hex"),
  open: async (sealed: string) => Buffer.from(sealed, "hex").toString(),
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-03-10T12:00:00") });
  disk = new Map([["root", "the host's own"]]);
  writes = 0;
  vi.spyOn(console, "warn").mockReturnValue();
});
afterEach(() => void vi.useRealTimers());

async function start() {
  const store = createModuleStore(
    { scheduler: asyncScheduler } as unknown as Environment,
    () => EMPTY,
  );
  const persistor = persistModule(store, storage, secrets);
  await persistor.restored;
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
  expect(disk.get(key)).toContain('"A1"');
  expect([...disk.values()].join()).not.toContain(String(token));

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
  expect(disk.get("root")).toBe("the host's own");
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
  // The same tool with the module that it had before.
  const before = { ...old, id: "older", lastSeenDate: 1600 };
  const iotBefore = { lastSyncDate: 3, historyDataToSync };
  disk.set(key, JSON.stringify({ devices: [old, before], iot: iotBefore }));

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

  await vi.advanceTimersByTimeAsync(0);
  expect(disk.get(key)).toContain('"version":2');
  expect(disk.get(key)).not.toContain(String(token));
});

describe("a record that the app cannot trust still lets the module start", () => {
  const odd = { toolAlerts: "none", capabilities: { TOOL_LOCK: null }, userToolName: {} };
  const lacking = { ...drill, ...odd, _comoId: "", ptId: null };
  const { toolName: _none, ...nameless } = drill;
  test.each<[string, string, Partial<DeviceRecord>[], kept?: string]>([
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
      [{ id: "A1", toolAlerts: [], capabilities: {}, userToolName: undefined }],
    ],
    ["cut short", '{"version":2,"devices":[{', [], '{"version":2,"devices":[{'],
  ])("%s", async (_case, text, tools, kept) => {
    disk.set(key, text);
    const { connectivity, dispatch, persistor } = await start();
    expect(persistor.isRestored()).toBe(true);
    expect(connectivity().devices).toMatchObject(tools);
    expect(connectivity()).toMatchObject({
      iot: { historyDataToSync: {} },
      tracking: {},
      shared: {},
    });
    expect(disk.get(unreadableKey(key))).toBe(kept);
    dispatch(sharedActions.hiddenNFCAreaPrompt());
    await vi.advanceTimersByTimeAsync(0);
    expect(disk.get(key)).toContain("isNFCAreaPromptHidden");
  });
});

test("the region outlives a restart", async () => {
  const first = await start();
  await persistRegion(first, storage).restored;
  first.dispatch(moduleActions.setRegion("rap"));
  first.dispatch(moduleActions.setRegion(""));
  await vi.advanceTimersByTimeAsync(0);
  const next = await start();
  await persistRegion(next, storage).restored;
  expect(next.getState().region).toBe("rap");
});

test.each([
  ["of the model that its member chose", "numbra4/drv18v90fc", "numbra4/drv18v90fc"],
  ["of its family where an earlier version kept a number", 17, "numbra4/cmb18v90c"],
])("a repaired tool has the picture %s", async (_case, image, shown) => {
  const toolName = toolNames.numbra4.CMB18V90C;
  const tool = { ...drill, eloNumber: eloNumbers.numbra4, toolName, image, isRepaired: true };
  disk.set(key, JSON.stringify({ version: 2, devices: [tool] }));
  const { devices } = (await start()).connectivity();
  expect(devices).toMatchObject([{ image: shown, thumbImage: shown }]);
});

test("a scan writes nothing, and changes are written at once, then every two seconds", async () => {
  const { dispatch, connectivity, persistor } = await start();
  const change = (fields: Partial<DeviceRecord>) =>
    dispatch(met(connectivity(), { ...(connectivity().devices[0] ?? drill), ...fields }));
  const written = async (ms: number) => {
    await vi.advanceTimersByTimeAsync(ms);
    return writes;
  };
  change({});
  expect(await written(0)).toBe(1);
  change({ batteryLevel: 50 });
  change({ batteryLevel: 49 });
  expect(await written(1999)).toBe(1);
  expect(await written(1)).toBe(2);

  await written(5000);
  for (let report = 0; report < 10; report++) {
    change({ rssi: -report, lastScannedDate: report, _status: {} });
    expect(await written(1000)).toBe(2);
  }
  change({ batteryLevel: 48 });
  change({ batteryLevel: 47 });
  expect(await written(0)).toBe(3);
  change({ batteryLevel: 46 });
  persistor.hurry();
  expect(await written(0)).toBe(4);
  expect(disk.get(key)).toContain('"batteryLevel":46');

  // The app may also leave while a write is under way.
  await written(2000);
  change({ batteryLevel: 45 });
  change({ batteryLevel: 44 });
  persistor.hurry();
  expect(await written(0)).toBe(6);
  expect(disk.get(key)).toContain('"batteryLevel":44');
});
