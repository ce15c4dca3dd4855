import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers, toolNames } from "../../catalogue/products";
import { commonActions } from "../common/common";
import { lookupDevice, myNFCDevice } from "../devices/selectors";
import { rootReducer } from "../rootReducer";
import type { ModuleAction } from "../rootState";
import type { Capabilities } from "../tool/capabilities";
import { deviceActions } from "../tool/deviceActions";
import type { NfcToolData } from "../tool/record";
import { selectCapabilityData } from "../tool/selectors";
import { nfcActions, nfcToolWrite } from "./nfc";
import * as select from "./selectors";
import {
  isServiceReminderRequired,
  selectServiceRecordCount,
  selectShouldDoServiceMaintenance,
} from "./serviceReminder";
import { nfcToolOutcomes } from "./toolFeatures";

const now = 1_000_000;
beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

const known = (values: object) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
  ) as Capabilities;

const tapped = (values: object = {}, more?: Partial<NfcToolData>): NfcToolData => ({
  id: "a",
  ptId: "a",
  uid: "e002",
  toolName: "on its tag",
  eloNumber: eloNumbers.wistel,
  baretoolNumber: "3601NF0160",
  capabilities: known(values),
  ...more,
});

const { nfcToolReadSuccessful } = nfcActions;
const to = deviceActions;
const a = { id: "a" };

function after(...actions: ModuleAction[]) {
  const first = rootReducer(undefined, commonActions.leaveConnectivity());
  const state = actions.reduce(rootReducer, first);
  return { state, tool: lookupDevice("a", state)! };
}

test("a tap makes a tool the member's own, and the next one tells only what has changed", () => {
  const { state, tool } = after(
    nfcToolReadSuccessful(tapped({ ELO: "1", HMI_LOCK: { isHmiLocked: 0 } })),
    to.displayRefreshBubble(a)(),
    nfcToolReadSuccessful(
      tapped(
        { HMI_LOCK: { isHmiLocked: 1 } },
        { serviceRecords: [{ maintenanceIndex: 1, toolUsageCounter: 70 }] },
      ),
    ),
  );
  expect(myNFCDevice(state)).toEqual([tool]);
  expect(tool).toMatchObject({
    toolName: toolNames.wistel.QTC18V30PHX,
    lastSeenDate: now,
    isRepaired: false,
    isRefreshBubbleShow: false,
    serviceRecords: [{ maintenanceIndex: 1, toolUsageCounter: 70 }],
    capabilities: known({ ELO: "1", HMI_LOCK: { isHmiLocked: 1 } }),
  });
  expect(after(nfcToolReadSuccessful(tapped({}, { eloNumber: "?" }))).tool).toBeUndefined();
});

test("the member chooses the model of a repaired tool, which then keeps it", () => {
  const repaired = tapped({}, { baretoolNumber: undefined });
  const asked = after(nfcActions.resolveNfcRepairedDevice(repaired)).state;
  const [, chosen] = select.repairedToolSelections(asked) ?? [];
  expect(select.isResolvingNfcRepairedTool(asked)).toBe(true);
  const { state, tool } = after(
    nfcActions.resolveNfcRepairedDevice(repaired),
    nfcActions.nfcRepairedDeviceResolved(chosen!),
    nfcToolReadSuccessful(chosen!),
    nfcToolReadSuccessful(repaired),
  );
  expect(select.isResolvingNfcRepairedTool(state)).toBe(false);
  expect(tool).toMatchObject({ isRepaired: true, toolName: Object.values(toolNames.wistel)[1] });
});

test("a setting shows as it will be while its write waits, and as it was when the write fails", () => {
  const settings = (isServiceReminderEnabled: number, ...isTorqueLevelCustomized: number[]) => ({
    SERVICE_REMINDER_SETTINGS: { isServiceReminderEnabled, serviceReminderCounterCurrentValue: 7 },
    FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized },
  });
  const read = nfcToolReadSuccessful(tapped(settings(0, 1, 0, 1)));
  const write = nfcToolWrite("a", "e002", {
    SERVICE_REMINDER_SETTINGS: { isServiceReminderEnabled: 1 },
    FAVORITE_TORQUE_LEVEL: { isTorqueLevelCustomized: [0, 1] },
  });
  const shown = (...actions: ModuleAction[]) => {
    const { tool } = after(read, ...actions);
    const names = ["SERVICE_REMINDER_SETTINGS", "FAVORITE_TORQUE_LEVEL"] as const;
    return Object.fromEntries(names.map((name) => [name, selectCapabilityData(tool, name)?.data]));
  };
  expect(shown(write)).toEqual(settings(1, 0, 1, 1));
  expect(shown(write, nfcActions.nfcToolWriteFailed("a"))).toEqual(settings(0, 1, 0, 1));

  const closed = after(read, write, to.closeToolStandbyModalPressed(a)("a", true)).tool;
  expect(closed).toMatchObject({
    donotShowToolStandbyModal: true,
    _status: { hideToolStandbyModal: true, writingCapabilities: true },
  });
});

test("a service is due once the tool has worked for a cycle, and begins the next one", () => {
  const clutch = (count: number) =>
    nfcToolReadSuccessful(tapped({ PRECISION_CLUTCH_COUNTER: count }));
  const on = [
    clutch(5000),
    nfcToolOutcomes.switched("SWITCH_SIMULATE_SERVICE_REMINDER", "a", true),
  ];
  const reset = nfcToolOutcomes.succeeded("RESET_SIMULATE_SERVICE_REMINDER", "a");
  const isDue = (...more: ModuleAction[]) => isServiceReminderRequired(after(...on, ...more).tool);
  expect(isDue(clutch(293_999))).toBe(false);
  expect(isDue(clutch(294_000))).toBe(true);
  expect(isDue(clutch(300_000), reset, clutch(588_999))).toBe(false);
  expect(after(...on, clutch(300_000), reset).tool.serviceRecords).toEqual([
    { maintenanceIndex: 1, toolUsageCounter: 300_000, maintenanceDatetime: now },
  ]);
});

test("a reset of the tool's own reminder is a service, at the time of its write", () => {
  const reset = nfcToolOutcomes.succeeded("RESET_SERVICE_REMINDER", "a");
  const { tool } = after(
    nfcToolReadSuccessful(tapped({ RUNTIME_MOTOR_COUNTER: 1199, SERVICE_RECORDS: [5, 9, 0] })),
    { ...reset, timestamp: 77 },
  );
  expect(tool.serviceRecords).toEqual([
    { maintenanceIndex: 1, toolUsageCounter: 1, maintenanceDatetime: 77 },
  ]);
  expect(selectServiceRecordCount(tool)).toBe(2);

  const used = (serviceReminderCounterCurrentValue: number) =>
    selectShouldDoServiceMaintenance(
      after(
        nfcToolReadSuccessful(
          tapped({
            SERVICE_REMINDER_SETTINGS: {
              serviceReminderCounterCurrentValue,
              serviceReminderCounterAlertThreshold: 1000,
            },
          }),
        ),
      ).tool,
    );
  expect([980, 989].map(used)).toEqual([false, true]);
  expect(selectShouldDoServiceMaintenance(tool)).toBe(true);
});

test("a tap lasts until its request has ended, not until the member has cancelled it", () => {
  const { nfcTapStart, nfcRequestStart, nfcTapCancel, nfcTapSuccessful } = nfcActions;
  const cancelled = after(nfcTapStart(), nfcRequestStart(), nfcTapCancel()).state;
  expect(
    [select.isTapping, select.isOperating, select.isTapModalVisible].map((is) => is(cancelled)),
  ).toEqual([true, true, false]);
  const ended = after(nfcTapStart(), nfcRequestStart(), nfcTapSuccessful("e002")).state;
  expect(
    [select.isTapping, select.isOperating, select.isTapModalVisible].map((is) => is(ended)),
  ).toEqual([false, false, false]);
});
