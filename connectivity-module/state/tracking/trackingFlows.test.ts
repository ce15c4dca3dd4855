import { asyncScheduler, defer, type Observable, of, throwError } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { LogLevel, setLogLevel } from "../../link/logger";
import { NFCErrorMsg, PTNfcSDKError } from "../../nfc";
import type { TrackingEvent, TrackingKey, UploadResult } from "../cloud";
import type { Environment } from "../environment";
import { journalActions } from "../journal/journal";
import { moduleActions, type SavedSlices } from "../module";
import { createModuleStore } from "../moduleStore";
import {
  nfcActions,
  nfcTapFailed,
  nfcToolRead,
  nfcToolWrite,
  nfcToolWriteChecked,
} from "../nfc/nfc";
import { nfcToolOutcomes } from "../nfc/toolFeatures";
import { pageActions } from "../pages";
import type { ModuleAction } from "../rootState";
import type { CapabilityValues, Capabilities } from "../tool/capabilities";
import { deviceActions } from "../tool/deviceActions";
import type { DeviceRecord, NfcToolData, PowerToolData } from "../tool/record";
import { trackingActions } from "./tracking";
import { trackingFlows } from "./trackingFlows";

const start = Date.UTC(2027, 0, 10, 10, 20);
beforeEach(() => {
  vi.useFakeTimers({ now: start });
  setLogLevel(LogLevel.Off);
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

const known = (values: CapabilityValues) =>
  Object.fromEntries(
    Object.entries<unknown>(values).map(([name, value]) => [name, { name, value }]),
  ) as Capabilities;

const hammer: DeviceRecord = {
  id: "aa01",
  ptId: "aa01",
  toolName: "Hammer",
  eloNumber: "17",
  serialNumber: "S1",
  lastSeenDate: 1,
  updatedDate: 2,
  capabilities: known({ TOOL_WORKLIGHT_BRIGHTNESS: 40 }),
};
const driver: DeviceRecord = { ...hammer, id: "bb02", ptId: "bb02", uid: "tag", isNfc: true };
const ofHammer = { lastRecordedDatetime: 2, powerTool: { ptId: "AA01", serialNumber: "S1" } };
const ofDriver = { powerTool: { ptId: "BB02" } };

type Answer = (events: readonly TrackingEvent[]) => Observable<UploadResult<TrackingKey>[]>;
const take: Answer = (events) => of(events.map((data) => ({ data })));

/** The module's store with the events that it sends. */
function phone(answer: Answer = take) {
  const calls: string[][] = [];
  const track: Answer = (events) =>
    defer(() => {
      calls.push(events.map(({ type }) => type));
      return answer(events);
    });
  const environment = {
    scheduler: asyncScheduler,
    now: () => new Date(),
    behaviorTrackingClient: { track },
  } as unknown as Environment;
  const store = createModuleStore(environment, trackingFlows);
  const devices = [hammer, driver];
  store.dispatch(moduleActions.rehydrated({ devices } as unknown as SavedSlices));
  const act = async (action: ModuleAction, ms = 0) => {
    store.dispatch(action);
    await vi.advanceTimersByTimeAsync(ms);
  };
  const queue = () => Object.values(store.getState().connectivity.tracking);
  return { act, calls, queue };
}

const nothingIsOn = { isOnline: false, isLoggedIn: false, isLocationEnabled: false };
const [view, setting, deed, issue] = [1, 2, 3, 98] as const;
const to = deviceActions;
const banner = { message: "Done", type: "success" } as const;
const timeout = new PTNfcSDKError(NFCErrorMsg.TransceiveError, new Error("lost"));
const write = nfcToolWriteChecked(nfcToolWrite("bb02", "tag", { BUZZER_SOUND: {} }));

test.each<[action: ModuleAction, category: number, type: string, detail?: object]>([
  [pageActions.landingPageMount(), view, "LANDING"],
  [pageActions.landingPageNFCMount(), view, "LANDING_NFC"],
  [pageActions.mountAddToolsPage(), view, "ADD_TOOLS"],
  [pageActions.toolPageMount("RPMAdjustmentPage", "aa01"), view, "TOOL_RPM_ADJUSTMENT", ofHammer],
  [pageActions.toolInfoPageTabSwitched("aa01", 2), view, "TOOL_SERVICE", ofHammer],
  [to.updateDeviceName(hammer)("My own"), deed, "UPDATE_TOOL_NAME", ofHammer],
  [to.clearDeviceImage(hammer)(), deed, "UPDATE_TOOL_IMAGE", ofHammer],
  [to.connectedToDevice(hammer)(hammer as PowerToolData), deed, "CONNECTED_TO_TOOL", ofHammer],
  [to.resetRestReminderSuccess(hammer)(banner, 1), setting, "TOOL_REST_REMINDER_RESET", ofHammer],
  [to.resetFactorySuccess({ id: "gone" })(1), setting, "TOOL_RESTORE_FACTORY_SETTING", {}],
  [
    trackingActions.editRPMAdjustment("aa01", false, true),
    setting,
    "TOOL_EDIT_RPM_ON",
    { ...ofHammer, value: true, previousValue: false },
  ],
  [
    nfcToolOutcomes.switched("SWITCH_SIMULATE_SERVICE_REMINDER", "bb02", true),
    setting,
    "TOOL_MAINTENANCE_REMINDER_ON",
    { ...ofDriver, value: true, previousValue: false },
  ],
  [nfcActions.nfcTapSuccessful("tag"), deed, "NFC_SCANNING_SUCCESS", ofDriver],
  [
    nfcTapFailed("tag", timeout, write),
    deed,
    "NFC_SCANNING_FAILED",
    {
      ...ofDriver,
      error: {
        code: 255,
        message: "TransceiveError",
        cause: "lost",
        context: { type: "nfc/TOOL_WRITE", capabilities: { BUZZER_SOUND: {} }, id: "bb02" },
      },
    },
  ],
  [
    journalActions.reportSharedFailed(new Error("full"), "bb02"),
    issue,
    "GENERATE_JOURNAL",
    { ...ofDriver, action: { error: { message: "full", stack: expect.any(String) as string } } },
  ],
])("$type is tracked", async (action, category, type, expected = {}) => {
  const { act, queue } = phone();
  await act(action);
  const [{ detail = {}, ...event } = {}, ...others] = queue();
  expect(event).toEqual({ category, type, timestamp: start, try: 3, ...nothingIsOn });
  expect(detail).toMatchObject(expected);
  expect(others).toEqual([]);
});

test("a failed tap for any tool names none, and some pages are not counted", async () => {
  const { act, queue } = phone();
  await act(nfcTapFailed(undefined, new Error("away"), nfcToolRead()));
  await act(pageActions.toolPageMount("SERVICE_MAINTENANCE_PAGE", "aa01"));
  await act(pageActions.landingPageUnmount());
  expect(queue()).toMatchObject([{ type: "NFC_SCANNING_FAILED" }]);
  expect(queue()[0]?.detail).not.toHaveProperty("powerTool");
});

test("each part of a tool's usage counts once while its tab is open", async () => {
  const { act, queue } = phone();
  const see = (part: string) => act(pageActions.toolUsageDataView("aa01", `usage-data-${part}`), 1);
  const open = () => act(pageActions.toolInfoPageTabSwitched("aa01", 0));
  await see("Kickback");
  await open();
  await see("Switch-Cycles");
  await see("Kickback");
  await see("Kickback");
  await open();
  await see("Kickback");
  const parts = ["USAGE_DATA_SWITCH_CYCLES", "USAGE_DATA_KICKBACK", "USAGE_DATA_KICKBACK"];
  const seen = queue().map(({ type }) => type);
  expect(seen.filter((type) => type !== "TOOL_USAGE")).toEqual(parts);
});

test.each([
  [3000, [{ timestamp: start + 3000, detail: { value: 60, previousValue: 40 } }, {}]],
  [9000, []],
])("settings that a tool confirms after %i ms", async (ms, events) => {
  const { act, queue } = phone(() => throwError(() => new Error("offline")));
  const request = to.writeCapabilitiesDataToDevice(hammer)({ TOOL_WORKLIGHT_BRIGHTNESS: 60 });
  const written = known({ TOOL_WORKLIGHT_BRIGHTNESS: 60, TOOL_WORKLIGHT_ON: true });
  await act(request, ms);
  await act(to.deviceCapabilitiesWriteSuccess(hammer)(written, request.operationId), 7999);
  expect(queue()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(queue()).toMatchObject(events);
});

test.each<[string, CapabilityValues, number, object[]]>([
  [
    "changes two settings",
    { BUZZER_SOUND: { isBuzzerSoundEnabled: 0 }, HMI_LOCK: { isHmiLocked: 1 } },
    3000,
    [
      { type: "TOOL_CONTROL_PANEL_LOCKED", detail: { value: true, previousValue: false } },
      { type: "BUZZER_SOUND_ON", detail: { value: false, previousValue: true } },
    ],
  ],
  [
    "chooses another mode",
    { POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: 5 } },
    3000,
    [{ type: "POWERTRAIN_MODE_OF_OPERATION_SOFT", detail: { value: 5, previousValue: 3 } }],
  ],
  ["changes nothing", { HMI_LOCK: { isHmiLocked: 0 } }, 3000, []],
  ["sets what was not known", { POWER_GUARD: { isPowerGuardActivated: 1 } }, 3000, []],
  ["takes long", { HMI_LOCK: { isHmiLocked: 1 } }, 4500, []],
])("a tap that %s", async (_case, values, ms, events) => {
  const { act, queue } = phone();
  const before: CapabilityValues = {
    BUZZER_SOUND: { isBuzzerSoundEnabled: 1 },
    HMI_LOCK: { isHmiLocked: 0 },
    POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: 3 },
  };
  const held = (capabilities: CapabilityValues) =>
    ({ ...driver, eloNumber: "1720NF0100", capabilities: known(capabilities) }) as NfcToolData;
  await act(nfcActions.nfcToolReadSuccessful(held(before)));
  await act(nfcActions.nfcRequestStart("bb02"), ms);
  await act(nfcActions.nfcToolWriteSuccessful(held(values), {}));
  expect(queue()).toMatchObject(events);
});

test("a tool that lets the phone in counts once somebody had to press its button", async () => {
  const { act, queue } = phone();
  await act(to.appAuthorized(hammer)("LOW"), 3000);
  await act(to.authorizeCountdown(hammer)(), 1000);
  await act(to.appAuthorized(hammer)("LOW"), 3000);
  expect(queue()).toMatchObject([{ type: "TOOL_ACCESS_TOKEN_ADD", timestamp: start + 6000 }]);
});

const event = (type: string) =>
  trackingActions.add({
    timestamp: Date.now(),
    category: 3,
    type,
    isOnline: true,
    isLoggedIn: true,
    isLocationEnabled: true,
  });

test("events go together, five seconds after the first, but not during a tap", async () => {
  const { act, calls, queue } = phone();
  await act(nfcActions.nfcTapStart());
  await act(event("TAP"), 10_000);
  expect(calls).toEqual([]);
  await act(nfcActions.nfcTapSuccessful("tag"), 3000);
  await act(event("LATE"), 1999);
  expect(calls).toEqual([]);
  await vi.advanceTimersByTimeAsync(10);
  expect(calls).toEqual([["TAP", "NFC_SCANNING_SUCCESS", "LATE"]]);
  expect(queue()).toEqual([]);
});

test("a refused event goes alone and is given up at the third time, one that was not sent never", async () => {
  let isOnline = false;
  const { act, calls, queue } = phone((events) =>
    isOnline
      ? of(
          events.map((data) => ({
            data,
            messages: data.type === "BAD" ? [{ code: "NO", content: "no" }] : [],
          })),
        )
      : throwError(() => new Error("offline")),
  );
  await act(event("BAD"));
  await act(event("GOOD"), 6000);
  expect(queue()).toMatchObject([{ try: 3 }, { try: 3 }]);
  isOnline = true;
  for (const type of ["A", "B", "C", "D"]) await act(event(type), 6000);
  expect(calls.slice(1)).toEqual([["BAD", "GOOD", "A"], ["B"], ["BAD"], ["C"], ["BAD"], ["D"]]);
  expect(queue()).toEqual([]);
});

test("the newest five hundred events wait for a network", async () => {
  const { act, queue } = phone(() => throwError(() => new Error("offline")));
  for (let count = 0; count < 600; count++) await act(event(`E${count}`));
  expect([queue().length, queue()[0]?.type]).toEqual([500, "E100"]);
});
