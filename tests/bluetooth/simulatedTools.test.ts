import { firstValueFrom, type Observable, Subject } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { createSimulatedSdkRx } from "#/connectivity-module/shell/simulated/simulatedSdkRx";
import { simulatedTools } from "#/connectivity-module/shell/simulated/simulatedTools";
import { commonActions } from "#/connectivity-module/state/common/common";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import type { SdkRx } from "#/connectivity-module/state/sdkRx";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";

import { visitor } from "./visit";

const idOf = (serialNumber: string) =>
  simulatedTools().find(({ data }) => data.serialNumber === serialNumber)!.data.id;
const [hammer, silent, held] = ["123000001", "123000007", "123000008"].map(idOf) as [
  string,
  string,
  string,
];

test("all simulated tools are found, and one lets the phone in, is set and reset", async () => {
  const { dispatch, state, pass, sent, enter } = visitor({ answers: createSimulatedSdkRx() });
  const tool = () => state().connectivity.devices.find(({ id }) => id === hammer)!;
  const valueOf = (name: keyof BluetoothValues) => tool().capabilities[name]?.value;
  await enter();
  await pass(600_000);
  const found = sent.flatMap((action) =>
    action.type === "SCAN_DEVICES_FOUND_DEVICE" ? action.device.id : [],
  );
  expect(new Set(found).size).toBe(14);

  while (!tool()) await pass(500);
  dispatch(deviceActions.connectDevice(tool())());
  await pass(10_000);
  expect(tool()).toMatchObject({ connected: true, toolPermission: "MEDIUM", codeName: "dalmet" });
  expect(valueOf("POWERTRAIN_FAVORITE_MODE_MAX_SPEED")).toBe(51);
  expect(valueOf("TOOL_SW_VERSION")).toBe("2.4.0");
  expect(valueOf("MOTOR_TOTAL_RUNTIME")).toBeGreaterThan(35_821);
  expect(valueOf("MOTOR_WORKING_DIRECTION_HISTOGRAM")).toHaveLength(3);

  const faster = { POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 80 };
  dispatch(deviceActions.writeCapabilitiesDataToDevice(tool())(faster));
  await pass(100);
  dispatch(deviceActions.authorizeApp(tool())(tool()._status?.authorizingFor?.operationId));
  await pass(3000);
  expect(tool().toolPermission).toBe("MEDIUM");
  dispatch(devicesActions.simulateUserHMIAction(tool()));
  await pass(2000);
  expect(tool().toolPermission).toBe("LOW");
  expect(valueOf("POWERTRAIN_FAVORITE_MODE_MAX_SPEED")).toBe(80);

  dispatch(deviceActions.resetFactory(tool())());
  await pass(10_000);
  expect(tool().toolPermission).toBe("MEDIUM");
  expect(valueOf("POWERTRAIN_FAVORITE_MODE_MAX_SPEED")).toBe(72);
  expect(valueOf("TOOL_SW_VERSION")).toBe("2.4.0");

  dispatch(commonActions.switchBleAdapterState(false));
  expect(tool().connected).toBe(false);
});

/** The simulation on its own, without the store. */
function simulated() {
  const sdkRx = createSimulatedSdkRx();
  const outcome = async (answer$: Observable<unknown>, ms = 2500) => {
    const answer = firstValueFrom(answer$).catch((error: Error) => error.message);
    await vi.advanceTimersByTimeAsync(ms);
    return answer;
  };
  const connect = (id: string) => outcome(sdkRx.connect(id)[0]);
  return { sdkRx, outcome, connect };
}
beforeEach(() => {
  vi.useFakeTimers();
  setLogLevel(LogLevel.Off);
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

const speed = "POWERTRAIN_FAVORITE_MODE_MAX_SPEED";
test.each<[string, string, (sdkRx: SdkRx, id: string) => Observable<unknown>, string]>([
  ["one that another phone holds", held, (sdkRx, id) => sdkRx.connect(id)[0], "by others"],
  ["an unknown one", "none", (sdkRx, id) => sdkRx.connect(id)[0], "is not connectable"],
  ["one without a link", held, (sdkRx, id) => sdkRx.readCapabilities(id, []), "connect first"],
  ["one that tells nothing", silent, (sdkRx, id) => sdkRx.readCapabilities(id, []), "Invalid"],
  ["one to be set", silent, (sdkRx, id) => sdkRx.writeCapabilities(id, { [speed]: 9 }), "Invalid"],
  [
    "a stranger",
    hammer,
    (sdkRx, id) => sdkRx.writeCapabilities(id, { [speed]: 9 }),
    "not authorized",
  ],
  ["a stranger's reset", silent, (sdkRx, id) => sdkRx.resetToFactoryMode(id, 1), "not authorized"],
])("a simulated tool refuses: %s", async (_case, id, ask, reason) => {
  const { sdkRx, outcome, connect } = simulated();
  if (reason !== "by others") await connect(id);
  expect(await outcome(ask(sdkRx, id))).toContain(reason);
});

test("the press on a simulated tool may come too late, but not in vain", async () => {
  const { sdkRx, outcome, connect } = simulated();
  const press$ = new Subject<void>();
  await connect(hammer);
  expect(await outcome(sdkRx.requestForLowRestriction(hammer, 1, press$), 10_000)).toBe(
    "auth timed out",
  );
  press$.next();
  const written = await outcome(sdkRx.writeCapabilities(hammer, { [speed]: 9 }));
  expect(written).toMatchObject({ [speed]: { value: 9 } });
});

test("a connected simulated tool tells of itself until its link ends", async () => {
  const { sdkRx, connect } = simulated();
  const heard: unknown[] = [];
  const states: string[] = [];
  const [, lost$] = sdkRx.connect(hammer);
  lost$.subscribe(() => states.push("lost"));
  sdkRx.stateChange$.subscribe((state) => states.push(state));
  await connect(hammer);
  sdkRx.attachEventListener(hammer).subscribe((values) => heard.push(values));
  sdkRx.attachAlertListener(hammer).subscribe((alerts) => heard.push(alerts));
  await vi.advanceTimersByTimeAsync(30_000);
  expect(heard).toHaveLength(30 + 1 + 6);
  expect(heard).toContainEqual({ TOOL_SESSION_RESTRICTION_LEVEL: "MEDIUM" });
  sdkRx.switchBLEAdapterState(false);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(heard).toHaveLength(37);
  expect(states).toEqual(["PoweredOn", "lost", "PoweredOff"]);
});
