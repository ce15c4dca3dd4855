import "./browserHalves";
import { asyncScheduler, NEVER } from "rxjs";

import { eloNumbers, toolNames } from "#/connectivity-module/catalogue/products";
import { getToolMasterDataByEloAndToolName } from "#/connectivity-module/catalogue/toolMasterData";
import { getConfig } from "#/connectivity-module/host/config";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { makePtBleManager } from "#/connectivity-module/sdk/bluetoothTools";
import { createSdkRx } from "#/connectivity-module/shell/bluetooth/sdkRx";
import { commonActions } from "#/connectivity-module/state/common/common";
import type { Environment } from "#/connectivity-module/state/environment";
import { moduleActions, type SavedSlices } from "#/connectivity-module/state/module";
import { createModuleStore } from "#/connectivity-module/state/moduleStore";
import { pageActions } from "#/connectivity-module/state/pages";
import type { ModuleAction } from "#/connectivity-module/state/rootState";
import { persistModule } from "#/connectivity-module/state/saved/moduleRecord";
import { scanActions } from "#/connectivity-module/state/scan";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "#/connectivity-module/state/tool/record";
import { memoryStorage } from "#/platform/keyValue/memoryStorage";
import { BluetoothTools } from "#/stand-in/tools";

import { type Figure, median, rate } from "./figures";

/** What the flows use while tools are only being scanned. */
const environment = {
  scheduler: asyncScheduler,
  now: () => new Date(),
  config: getConfig,
  sdkRx: { stateChange$: NEVER },
  I18n: { tc: String },
  appStateClient$: NEVER,
  platform: { isBLENeedLocation: () => false },
  parameters: {},
  navigation: { getCurrent: () => undefined },
  systemSettingClient: {
    checkBluetoothAvailability: () => NEVER,
    checkLocationAvailability: () => NEVER,
    locationAvailabilityChange$: NEVER,
  },
  api: { getServiceStatus: () => NEVER },
  analyticsClient: { trackView() {} },
  behaviorTrackingClient: { track: () => NEVER },
} as unknown as Environment;

const [eloNumber, toolName] = [eloNumbers.dalmet, toolNames.dalmet.RTH187Li];

const tool = (number: number) =>
  ({
    ...getToolMasterDataByEloAndToolName(eloNumber, toolName),
    id: `tool${number}`,
    ptId: `tool${number}`,
    _comoId: `tool${number}`,
    lastSeenDate: number + 1,
    rssi: -50,
    capabilities: {},
  }) as unknown as DeviceRecord;

const knownTools = Array.from({ length: 50 }, (_none, number) => tool(number));
const known = moduleActions.rehydrated({ devices: knownTools } as unknown as SavedSlices);

const secrets = { seal: async (plain: string) => plain, open: async (sealed: string) => sealed };

/** Hands over one scan result at each call, of all the tools in turn. */
function report(dispatch: (action: ModuleAction) => void): () => void {
  const seen = [-50, -60, -70].flatMap((rssi) =>
    knownTools.map((each) =>
      scanActions.scanDevicesFoundDevice({ ...each, rssi } as unknown as PowerToolData),
    ),
  );
  let next = 0;
  return () => dispatch(seen[next++ % seen.length]!);
}

/**
 * How long library and store work on one second of 200 tools that advertise ten times each, with the list of new tools
 * open. The pages get the rest of each frame.
 */
async function workInACrowd(): Promise<number> {
  const tools = new BluetoothTools();
  tools.crowd(200);
  const { central } = tools;
  const startDeviceScan = central.startDeviceScan.bind(central);
  let work = 0;
  central.startDeviceScan = (services, options, found) =>
    startDeviceScan(services, options, (...call) => {
      const start = performance.now();
      found(...call);
      work += performance.now() - start;
    });
  const sdkRx = createSdkRx(makePtBleManager(() => central));
  const { dispatch } = createModuleStore({ ...environment, sdkRx });
  dispatch(scanActions.startScan());
  dispatch(pageActions.mountAddToolsPage());
  // Each tool is reported every two seconds. The first reports take longer, and later ones may be disturbed.
  let least = Infinity;
  for (let round = 0; round < 6; round++) {
    work = 0;
    await new Promise((resolve) => setTimeout(resolve, 2000));
    least = Math.min(least, work / 2);
  }
  dispatch(scanActions.stopScan());
  return least;
}

/** How much longer restoring a record of 1 MB takes than merely parsing it. */
async function restoreAgainstParse(): Promise<number> {
  const value = Array.from({ length: 40 }, (_none, bin) => bin * 1000);
  const names = Array.from({ length: 60 }, (_none, at) => `CAPABILITY_${at}`);
  const capabilities = Object.fromEntries(
    names.map((name) => [name, { name, readable: true, writeable: false, value }]),
  );
  const devices = knownTools.map((each) => ({ ...each, capabilities }));
  const text = JSON.stringify({ version: 2, devices });
  console.assert(text.length > 900_000 && text.length < 1_300_000, text.length);
  const { disk, storage } = memoryStorage(new Map([["connectivity", text]]));
  // The first start splits the record into one for each tool.
  await persistModule(createModuleStore(environment), storage, secrets).restored;
  while (disk.size < devices.length) await new Promise((resolve) => setImmediate(resolve));

  const quotients: number[] = [];
  for (let round = 0; round < 20; round++) {
    const store = createModuleStore(environment);
    const start = performance.now();
    await persistModule(store, storage, secrets).restored;
    const restored = performance.now();
    JSON.parse(text);
    quotients.push((restored - start) / (performance.now() - restored));
  }
  return median(quotients);
}

export async function measure(): Promise<Figure[]> {
  // Show warnings: if a flow fails, the measurement means nothing.
  setLogLevel(LogLevel.Warn);
  const store = createModuleStore(environment);
  await persistModule(store, memoryStorage().storage, secrets).restored;
  store.dispatch(known);
  // The flows of a tool start with the first action about it.
  for (const each of knownTools) store.dispatch(deviceActions.clearDeviceError(each)());
  store.dispatch(commonActions.enterConnectivity());
  return [
    {
      name: "Scan reports through the tools' store",
      value: rate(report(store.dispatch), 20_000),
      unit: "a second",
    },
    {
      name: "200 tools, ten calls a second: work in a second",
      value: await workInACrowd(),
      unit: "ms",
      // Then a phone that is ten times slower still has four fifths of each frame left.
      goal: 20,
    },
    {
      name: "Restore of 50 tools, 1 MB, against JSON.parse",
      value: await restoreAgainstParse(),
      unit: "times",
      goal: 3,
    },
  ];
}
