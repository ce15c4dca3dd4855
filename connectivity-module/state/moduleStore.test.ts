import {
  asyncScheduler,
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
import { nfcActions, nfcToolWrite } from "./nfc/nfc";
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
  const startedAt: number[] = [];
  const { heard, listen } = listener();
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
  const state = () => store.getState().connectivity;
  const fail = async () => {
    store.dispatch(deviceActions.connectDevice({ id: "a" })());
    await vi.advanceTimersByTimeAsync(10_000);
  };
  const tool = { id: "a", capabilities: {} } as DeviceRecord;
  const devices = [tool, { ...tool, id: "b" }];
  store.dispatch(moduleActions.hostInitialized());
  store.dispatch(moduleActions.rehydrated({ devices } as unknown as SavedSlices));
  for (const action of [
    commonActions.enterConnectivity(true),
    deviceActions.connectedToDevice(tool)(tool as PowerToolData),
    deviceActions.displayDeviceLoading(tool)("modal.loading.reading"),
    nfcActions.nfcTapStart(),
    nfcToolWrite("b", "tag", {}),
    commonActions.displayLoadingModal("modal.loading.connecting"),
    commonActions.requestLocationPermission(),
    commonActions.precheckForActionStart(),
    commonActions.sendModalMessageId("loginRequired"),
  ])
    store.dispatch(action);

  await fail();
  expect(state().devices.map(({ connected, _status }) => [connected, _status])).toEqual([
    [false, {}],
    [false, {}],
  ]);
  expect(state().nfc).toMatchObject({ tapping: false, isTapModalVisible: false });
  expect(state().common).toMatchObject({
    allowLogin: true,
    loadingModal: undefined,
    requestingLocationPermission: false,
    messageModal: { modalId: "loginRequired" },
    _status: { preCheckForAction: false },
  });
  expect(endRequest).toHaveBeenCalledOnce();
  expect(disconnect.mock.calls).toEqual([["a"]]);

  await fail();
  await fail();
  expect(startedAt).toEqual([0, 0, 15_000, 30_000]);
  // The member has left the module, so a restart must not enter it again.
  heard.length = 0;
  store.dispatch(commonActions.leaveConnectivity());
  await vi.advanceTimersByTimeAsync(60_000);
  expect(heard).toContain("INIT_CONNECTIVITY");
  expect(heard).not.toContain("ENTER_CONNECTIVITY");
});
