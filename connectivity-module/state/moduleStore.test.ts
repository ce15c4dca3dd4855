import {
  asyncScheduler,
  EMPTY,
  ignoreElements,
  map,
  mergeMap,
  type Observable,
  of,
  tap,
  throwError,
} from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { LogLevel, setLogLevel } from "../link/logger";
import { commonActions } from "./common/common";
import type { Environment } from "./environment";
import { moduleActions, type SavedSlices } from "./module";
import { createModuleStore } from "./moduleStore";
import { nfcToolWrite } from "./nfc/nfc";
import { nfcToolOutcomes } from "./nfc/toolFeatures";
import { combineFlows } from "./operators/combineFlows";
import { ofType } from "./operators/ofType";
import type { Flow } from "./rootState";
import { scanActions } from "./scan";
import { deviceActions } from "./tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "./tool/record";

const disconnect = vi.fn<(id: string) => Observable<never>>(() =>
  throwError(() => new Error("gone already")),
);
const endRequest = vi.fn<() => void>();
const environment = {
  scheduler: asyncScheduler,
  sdkRx: { disconnect },
  nfcSdkRx: { endRequest },
} as unknown as Environment;

beforeEach(() => {
  vi.useFakeTimers();
  setLogLevel(LogLevel.Off);
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

/** Records the types of the actions that flows receive. */
function listener() {
  const heard: string[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap(({ type }) => void heard.push(type)),
      ignoreElements(),
    );
  return { heard, listen };
}

test("pages hear of scan reports once a frame, and of all else at once", () => {
  const store = createModuleStore(environment, () => EMPTY);
  const told = vi.fn<() => void>();
  const end = store.subscribe(told);
  const report = () =>
    store.dispatch(scanActions.scanDevicesFoundDevice({ id: "a" } as PowerToolData));
  for (let count = 0; count < 30; count++) report();
  expect(told).not.toHaveBeenCalled();
  vi.advanceTimersByTime(16);
  expect(told).toHaveBeenCalledTimes(1);

  report();
  store.dispatch(scanActions.startScan());
  expect(told).toHaveBeenCalledTimes(2);
  expect(vi.getTimerCount()).toBe(0);
  end();
  store.dispatch(scanActions.stopScan());
  expect(told).toHaveBeenCalledTimes(2);
});

test("the module starts once, when its host is known and its record is back", () => {
  const { heard, listen } = listener();
  const store = createModuleStore(environment, listen);
  store.dispatch(moduleActions.hostInitialized());
  expect(heard).toEqual(["_INIT_CONNECTIVITY"]);
  store.dispatch(moduleActions.rehydrated());
  store.dispatch(moduleActions.rehydrated());
  expect(heard.slice(1)).toEqual(["persist/REHYDRATE", "INIT_CONNECTIVITY", "persist/REHYDRATE"]);
});

test("all flows see an action, and the state that it left, before any answer to it", () => {
  const { heard, listen } = listener();
  const answer: Flow = (action$, state$) =>
    action$.pipe(
      ofType("external/LOGIN"),
      mergeMap(() => of(scanActions.startScan(), scanActions.stopScan())),
      tap(() => void heard.push(`token ${state$.value.login.token}`)),
    );
  const answerAgain: Flow = (action$) =>
    action$.pipe(ofType("SCAN_DEVICES_START"), map(scanActions.restartScan));
  const store = createModuleStore(environment, combineFlows(answerAgain, answer, listen));
  store.dispatch(moduleActions.login({ token: "one" }));
  expect(heard).toEqual([
    "token one",
    "token one",
    "external/LOGIN",
    "SCAN_DEVICES_START",
    "SCAN_DEVICES_STOP",
    "SCAN_DEVICES_RESTART",
  ]);
});

test("a failure starts all flows anew, later and later, and ends what was under way", async () => {
  const { heard, listen } = listener();
  const startedAt: number[] = [];
  const failing: Flow = (action$) => {
    startedAt.push(Date.now() - begin);
    return action$.pipe(
      ofType("LEAVE_CONNECTIVITY", "device/CONNECT_DEVICE"),
      map(() => {
        throw new Error("a fault in a flow");
      }),
    );
  };
  const begin = Date.now();
  const store = createModuleStore(environment, combineFlows(listen, failing));
  const saved = { id: "a", connected: true } as DeviceRecord;
  const nfc = { tapping: true };
  store.dispatch(moduleActions.hostInitialized());
  const held = { devices: [saved, { ...saved, id: "b", connected: false }], nfc };
  store.dispatch(moduleActions.rehydrated(held as unknown as SavedSlices));
  store.dispatch(commonActions.enterConnectivity(true));
  const failed = nfcToolOutcomes.failed("SWITCH_POWER_GUARD", "n");
  store.dispatch(nfcToolWrite("n", "tag", {}, undefined, failed));
  store.dispatch(commonActions.requestLocationPermission());

  heard.length = 0;
  store.dispatch(deviceActions.connectDevice({ id: "a" })());
  expect(heard).toEqual([
    "device/CONNECT_DEVICE",
    "nfc/TAP_FAILED",
    "tool/SWITCH_POWER_GUARD_FAILED",
    "nfc/NFC_TOOL_WRITE_FAILED",
    "REQUEST_LOCATION_PERMISSION_RESULT",
    "INIT_CONNECTIVITY",
    "ENTER_CONNECTIVITY",
    "device/DISCONNECTED_FROM_DEVICE",
  ]);
  expect(endRequest).toHaveBeenCalledOnce();
  expect(disconnect.mock.calls).toEqual([["a"]]);

  for (let failure = 0; failure < 3; failure++) {
    store.dispatch(deviceActions.connectDevice({ id: "a" })());
    await vi.advanceTimersByTimeAsync(5000);
  }
  await vi.advanceTimersByTimeAsync(60_000);
  heard.length = 0;
  store.dispatch(commonActions.leaveConnectivity());
  expect(startedAt).toEqual([0, 0, 1000, 7000, 14_000, 75_000]);
  // The member has left the module, so a restart must not enter it again.
  expect(heard).not.toContain("ENTER_CONNECTIVITY");
});
