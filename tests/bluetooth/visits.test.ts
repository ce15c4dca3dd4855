import { describe, expect, test, vi } from "vitest";

import { commonActions } from "#/connectivity-module/state/common/common";
import {
  checkingLocationPermission,
  isLocationPermissionGranted,
  selectModalLoading,
} from "#/connectivity-module/state/common/selectors";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { pageActions } from "#/connectivity-module/state/pages";
import { scanActions, scanError, scanning } from "#/connectivity-module/state/scan";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { appState } from "#/platform/appState";
import type { AppStateName } from "#/platform/appState/contract";
import { permissionNames } from "#/platform/permissions/contract";
import { phone, phoneSignals } from "#/platform/standIn";

import { app } from "./app";
import { visitor } from "./visit";

test("tools are looked for while the member is where they show, and Bluetooth is on", async () => {
  const { dispatch, state, tools, enter, leave, countOf, finds } = visitor();
  await enter();
  expect(countOf("SCAN_DEVICES_START")).toBe(1);
  expect(await finds()).toBe(true);

  dispatch(pageActions.landingPageNFCMount());
  expect(await finds()).toBe(false);
  dispatch(pageActions.landingPageBLEMount());
  expect(await finds()).toBe(true);

  tools.radio(false);
  expect(await finds()).toBe(false);
  tools.radio(true);
  expect(await finds()).toBe(true);

  await leave();
  tools.radio(false);
  expect(await finds()).toBe(false);
  await enter();
  expect(await finds()).toBe(false);
  tools.radio(true);
  expect(await finds()).toBe(true);
  expect(scanError(state())).toBeNull();
});

test("tools are found at each of six visits in ten seconds, and the scan ends after the last", async () => {
  const { state, tools, enter, leave, pass, finds } = visitor();
  for (let visit = 0; visit < 6; visit++) {
    await enter();
    expect(await finds()).toBe(true);
    await leave();
    await pass(400);
  }
  expect(scanError(state())).toBeNull();
  await pass(10_000);
  expect(tools.central.listenerCount).toBe(0);
});

test("nothing is scanned for while nobody looks at the app, whose timers Android stops then", async () => {
  let tellLibrary = (_state: AppStateName) => {};
  vi.spyOn(appState, "watch").mockImplementationOnce((changed) => {
    tellLibrary = changed;
    return () => {};
  });
  const { tools, appState$, enter, leave, pass, finds } = visitor();
  const turn = (state: AppStateName) => {
    tellLibrary(state);
    appState$.next(state);
  };
  await enter();
  expect(await finds()).toBe(true);
  const starts = vi.spyOn(tools.central, "startDeviceScan");
  turn("background");
  expect(tools.central.listenerCount).toBe(0);
  turn("active");
  expect(await finds()).toBe(true);
  expect(starts).toHaveBeenCalledOnce();

  await leave();
  turn("background");
  expect(tools.central.listenerCount).toBe(0);
  turn("active");
  await pass(1000);
  expect(tools.central.listenerCount).toBe(0);
});

test("a scan begins anew every five minutes, before Android puts it to rest", async () => {
  const { tools, enter, pass, finds } = visitor();
  const starts = vi.spyOn(tools.central, "startDeviceScan");
  await enter();
  await pass(1_000_000);
  expect(starts).toHaveBeenCalledTimes(4);
  expect(await finds()).toBe(true);
});

test("a scan that Android refuses begins again by itself, also when it was refused without a word", async () => {
  const { state, tools, enter, pass, finds } = visitor();
  vi.spyOn(tools.central, "startDeviceScan").mockResolvedValueOnce();
  await enter();
  expect(await finds()).toBe(false);
  await pass(10_000);
  expect(await finds()).toBe(true);

  for (let time = 0; time < 5; time++) {
    tools.radio(false);
    await pass(500);
    tools.radio(true);
    await pass(500);
  }
  expect(await finds()).toBe(false);
  await pass(30_000);
  expect(await finds()).toBe(true);
  expect(scanError(state())).toBeNull();
});

test("Bluetooth that is switched on in the moment in which the tools open counts as on", async () => {
  const { tools, enter, leave, finds } = visitor();
  await enter();
  await leave();
  tools.radio(false);
  const entered = enter();
  tools.radio(true);
  await entered;
  expect(await finds()).toBe(true);
});

test("Bluetooth without the permission counts as on", async () => {
  const { tools, state, enter } = visitor();
  tools.allow(false);
  await enter();
  expect(state().connectivity.common).toMatchObject({
    isBLEAdapterOn: true,
    bluetoothChecked: true,
  });
});

describe("what is missing for a scan and comes back", () => {
  const bluetooth = [permissionNames.bluetoothScan, permissionNames.bluetoothConnect];
  const places = [permissionNames.fineLocation, permissionNames.coarseLocation];
  /** Permissions that the phone denies until the member has answered its dialog, or has changed the settings. */
  const withhold = (names: readonly string[]) => {
    let isHeld = false;
    const allow = () => {
      isHeld = true;
    };
    phone.heldPermission = (name) => (names.includes(name) && !isHeld ? "ask" : "granted");
    phone.askPermission = async () => {
      allow();
      return "granted";
    };
    return allow;
  };
  const switchOff = () => {
    let isOn = false;
    phone.locationEnabled = () => isOn;
    return () => {
      isOn = true;
      phoneSignals.locationSwitched.tell(true);
    };
  };

  test.each([
    [
      "the permission for Bluetooth",
      false,
      () => withhold(bluetooth),
      commonActions.requestBLEPermission,
    ],
    [
      "that for the place, on an old phone",
      true,
      () => withhold(places),
      commonActions.requestLocationPermission,
    ],
    ["the switch for places, on an old phone", true, switchOff, undefined],
  ])("%s", async (_what, isOld, take, ask) => {
    const { dispatch, appState$, enter, leave, finds } = visitor({ isOld });
    let giveBack = take();
    await enter();
    expect(await finds()).toBe(false);
    if (ask) dispatch(ask());
    else giveBack();
    expect(await finds()).toBe(true);
    await leave();

    giveBack = take();
    await enter();
    expect(await finds()).toBe(false);
    appState$.next("background");
    giveBack();
    await finds();
    appState$.next("active");
    expect(await finds()).toBe(true);
    await leave();

    giveBack = take();
    await enter();
    expect(await finds()).toBe(false);
    await leave();
    giveBack();
    await enter();
    expect(await finds()).toBe(true);
  });

  test("a location permission that was denied for good is checked at each return", async () => {
    const { dispatch, state, appState$, sent, enter, pass, countOf } = visitor();
    let answer: "never_ask_again" | "granted" = "never_ask_again";
    phone.heldPermission = () => "ask";
    phone.askPermission = async () => answer;
    await enter();
    dispatch(commonActions.requestLocationPermission());
    await pass(100);

    dispatch(pageActions.landingPageMount());
    expect(checkingLocationPermission(state())).toBe(true);
    sent.length = 0;
    appState$.next("background");
    appState$.next("active");
    await pass(100);
    expect(countOf("REQUEST_LOCATION_PERMISSION")).toBe(1);
    expect(checkingLocationPermission(state())).toBe(false);

    answer = "granted";
    appState$.next("background");
    appState$.next("active");
    await pass(100);
    expect(isLocationPermissionGranted(state())).toBe(true);
  });

  test("the phone asks once, however often the button is pressed", async () => {
    const { dispatch, enter, pass, countOf } = visitor();
    phone.heldPermission = () => "ask";
    await enter();
    for (const { ask, result } of [
      {
        ask: commonActions.requestBLEPermission,
        result: "REQUEST_ANDROID_BLE_PERMISSION_RESULT" as const,
      },
      {
        ask: commonActions.requestLocationPermission,
        result: "REQUEST_LOCATION_PERMISSION_RESULT" as const,
      },
    ]) {
      dispatch(ask());
      dispatch(ask());
      await pass(1000);
      expect(countOf(result)).toBe(1);
      dispatch(ask());
      await pass(1000);
      expect(countOf(result)).toBe(1);
    }
  });

  test("a permission dialog does not count as leaving the app", async () => {
    const { dispatch, appState$, enter, pass, sent, countOf } = visitor();
    let answer = (_given: "granted") => {};
    phone.heldPermission = () => "ask";
    phone.askPermission = () => new Promise((resolve) => (answer = resolve));
    await enter();
    sent.length = 0;
    dispatch(commonActions.requestBLEPermission());
    appState$.next("background");
    await pass(1000);
    answer("granted");
    await pass(0);
    answer("granted");
    await pass(0);
    appState$.next("active");
    await pass(1000);
    expect(countOf("UPDATE_APP_STATE")).toBe(0);
  });
});

test("a scan starts anew when the member comes back or pulls the list, but not too often", async () => {
  const { dispatch, tools, appState$, enter, pass, sent, countOf } = visitor();
  await enter();
  const startsAfter = async (ms: number) => {
    sent.length = 0;
    dispatch(scanActions.restartScan());
    await pass(ms);
    return countOf("SCAN_DEVICES_START");
  };
  expect(await startsAfter(3000)).toBe(1);
  expect(await startsAfter(4000)).toBe(0);
  expect(await startsAfter(7000)).toBe(1);
  appState$.next("background");
  await pass(7000);
  sent.length = 0;
  appState$.next("active");
  await pass(300);
  expect(countOf("SCAN_DEVICES_START")).toBe(1);
  tools.radio(false);
  await pass(7000);
  expect(await startsAfter(7000)).toBe(0);
});

test("a scan that fails is told until the member has seen it, and starts again when the member pulls the list", async () => {
  const { dispatch, state, tools, enter, leave, pass, finds, countOf } = visitor();
  const failure = Object.assign(new Error("No more scans"), { errorCode: 600 });
  vi.spyOn(tools.central, "startDeviceScan").mockRejectedValueOnce(failure);
  await enter();
  expect(scanError(state())).toMatch(/^No more scans\ncause: \{\nerrorCode: 600,\n/);
  expect(scanning(state())).toBe(false);
  dispatch(scanActions.restartScan());
  expect(await finds()).toBe(true);
  dispatch(scanActions.clearScanError());
  expect(scanError(state())).toBeNull();

  tools.failScan();
  expect(scanError(state())).not.toBeNull();
  await leave();
  expect(scanError(state())).not.toBeNull();
  countOf("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_PERFORM");
  await pass(60_000);
  expect(countOf("SCAN_DEVICES_CLEAR_NO_SEE_DEVICE_PERFORM")).toBe(0);
});

test.each<[string, (all: Awaited<ReturnType<typeof app>>) => void]>([
  ["the tool is woken", ({ tools }) => tools.wake("fennic")],
  ["Bluetooth is switched off", ({ tools }) => tools.radio(false)],
  ["it is removed", ({ dispatch, tool }) => dispatch(devicesActions.removeDevice(tool("fennic")))],
  ["the member leaves, and the tool sleeps on", ({ leave }) => void leave()],
])('"Connecting" goes when %s', async (_reason, end) => {
  const all = await app();
  const { dispatch, state, tool, pass } = all;
  dispatch(deviceActions.connectDevice(tool("fennic"))());
  await pass(5000);
  expect(selectModalLoading(state())).toBe("modal.loading.connecting");
  end(all);
  await pass(40_000);
  expect(selectModalLoading(state())).toBeUndefined();
});

test("only the hourly look at the tools goes on once the module was left", async () => {
  const { tools, appState$, enter, leave, pass } = visitor();
  const watched = vi.spyOn(phoneSignals.locationSwitched, "watch");
  for (let visit = 0; visit < 20; visit++) {
    await enter();
    await pass(30_000);
    expect(vi.getTimerCount()).toBeGreaterThan(0);
    await leave();
  }
  expect(watched).toHaveBeenCalledTimes(20);
  expect(vi.getTimerCount()).toBe(1);
  expect(appState$.observed).toBe(false);
  expect(tools.central.listenerCount).toBe(0);
});
