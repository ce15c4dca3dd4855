import { asyncScheduler, defer, map, NEVER, type Observable, of, throwError, timer } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { memoryStorage } from "#/platform/keyValue/memoryStorage";

import { eloNumbers, toolNames } from "../catalogue/products";
import { AppType } from "../host/host";
import { LogLevel, setLogLevel } from "../link/logger";
import { CloudRefusal, type ReportKey, type TrackingKey, type UploadResult } from "./cloud";
import { commonActions } from "./common/common";
import type { Environment } from "./environment";
import { historyKey } from "./iot/iot";
import { iotFlows } from "./iot/iotFlows";
import { moduleActions } from "./module";
import { createModuleStore } from "./moduleStore";
import { combineFlows } from "./operators/combineFlows";
import { pageActions } from "./pages";
import type { ModuleAction } from "./rootState";
import { persistModule } from "./saved/moduleRecord";
import { dataTermsAndConditions } from "./termsAndConditions";
import { deviceActions } from "./tool/deviceActions";
import { trackingKey } from "./tracking/tracking";
import { trackingFlows } from "./tracking/trackingFlows";

const hour = 3_600_000;
beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2027, 0, 10, 10, 20) });
  setLogLevel(LogLevel.Off);
  vi.spyOn(console, "warn").mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

type Sent = ReportKey | TrackingKey;
type Cloud = (records: readonly Sent[]) => Observable<UploadResult<Sent>[]>;
const keyOf = (record: Sent) => ("category" in record ? trackingKey(record) : historyKey(record));

/** Starts the module with what is saved on the phone's disk. `close` stands for the phone ending the app. */
async function openApp(disk: Map<string, string>, cloud: Cloud) {
  let isOpen = true;
  const send: Cloud = (records) => defer(() => (isOpen ? cloud(records) : NEVER));
  const environment = {
    scheduler: asyncScheduler,
    now: () => new Date(),
    config: () => ({ appType: AppType.DEFAULT, iotBaseUrl: "cloud", cloudUploadDisabledElos: [] }),
    platform: { uniqueId: () => "phone" },
    encrypt: (ptId: string) => of(ptId),
    iot: { upload: send },
    behaviorTrackingClient: { track: send },
  } as unknown as Environment;
  const store = createModuleStore(environment, combineFlows(iotFlows, trackingFlows));
  const { storage, failNext } = memoryStorage(disk);
  const plain = { seal: async (text: string) => text, open: async (text: string) => text };
  await persistModule(store, storage, plain).restored;
  store.dispatch(moduleActions.hostInitialized());
  return {
    async act(action: ModuleAction, ms: number) {
      store.dispatch(action);
      await vi.advanceTimersByTimeAsync(ms);
    },
    waiting() {
      const { iot, tracking } = store.getState().connectivity;
      return [...Object.keys(iot.historyDataToSync), ...Object.keys(tracking)];
    },
    banner: () => store.getState().connectivity.common.messageBanner,
    close() {
      isOpen = false;
      failNext(Infinity);
    },
  };
}

test("a day without a network arrives afterwards, though the cloud falters and the app is closed", async () => {
  const rivetGun = {
    id: "A1",
    ptId: "A1",
    serialNumber: "S",
    eloNumber: eloNumbers.quorlen,
    toolName: toolNames.quorlen.RVT18V,
    lastSeenDate: 1,
  };
  const termsAndConditions = { version: dataTermsAndConditions.version, timestamp: Date.now() };
  const saved = { version: 2, devices: [rivetGun], termsAndConditions };
  const disk = new Map([["connectivity", JSON.stringify(saved)]]);

  const arrived = new Set<string>();
  const take = (data: Sent) => {
    arrived.add(keyOf(data));
    return { data };
  };
  const refuse = (data: Sent) => ({ data, messages: [{ code: "NO", content: "no" }] });
  const offline: Cloud = () => throwError(() => new Error("offline"));
  const slow: Cloud = (records) => timer(9000).pipe(map(() => records.map(take)));
  const failing: Cloud = () => throwError(() => new CloudRefusal(500));
  const fussy: Cloud = (records) => of(records.map((data, at) => (at === 0 ? refuse : take)(data)));
  const well: Cloud = (records) => of(records.map(take));
  let cloud = offline;
  const open = () => openApp(disk, (records) => cloud(records));

  const used = deviceActions.deviceToolInfoUpdated(rivetGun)({ batteryLevel: 9 });
  const visit = async (app: Awaited<ReturnType<typeof open>>, ms: number) => {
    await app.act(commonActions.updateAppState("active"), 0);
    await app.act(pageActions.landingPageMount(), ms);
  };
  const first = await open();
  await first.act(commonActions.enterConnectivity(), 0);
  for (let passed = 0; passed < 24; passed++) {
    await first.act(used, 0);
    await visit(first, hour);
  }
  const recorded = first.waiting();
  expect(recorded).toHaveLength(48);

  cloud = slow;
  await visit(first, 8000);
  first.close();
  await vi.advanceTimersByTimeAsync(hour);
  // The app was closed before the cloud's answer, so these records may be lost and have to be sent again.
  arrived.clear();

  const second = await open();
  for (cloud of [failing, fussy]) await visit(second, 11_000);
  expect(recorded.filter((key) => !arrived.has(key))).toHaveLength(2);
  cloud = well;
  await visit(second, 11_000);
  expect(recorded.filter((key) => !arrived.has(key))).toEqual([]);
  expect(second.waiting()).toEqual([]);
  expect(second.banner()).toBeUndefined();
});
