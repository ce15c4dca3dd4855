import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers } from "../../catalogue/products";
import { type AlertKey, alertMapOf } from "../../vocabulary/alerts";
import type { Capabilities, CapabilityValues } from "./capabilities";
import { deviceActions } from "./deviceActions";
import { deviceReducer } from "./deviceReducer";
import type { DeviceRecord, PowerToolData } from "./record";
import * as select from "./selectors";

const noon = new Date(2027, 0, 10, 12).getTime();
const day = 86_400_000;
beforeEach(() => void vi.useFakeTimers({ now: noon }));
afterEach(() => void vi.useRealTimers());

type Action = Parameters<typeof deviceReducer>[1];

const tool: DeviceRecord = {
  id: "a",
  ptId: "a",
  toolName: "Drill",
  eloNumber: eloNumbers.talura_RTH,
  capabilities: {},
};
const act = (record: DeviceRecord, ...actions: Action[]) => actions.reduce(deviceReducer, record);
const to = deviceActions;

const known = (values: CapabilityValues) =>
  Object.fromEntries(
    Object.entries<unknown>(values).map(([name, value]) => [name, { name, value, readable: true }]),
  ) as Capabilities;

const reported = (capabilities: PowerToolData["capabilities"] = {}): PowerToolData => ({
  ...tool,
  category: "DRILL",
  coinLow: true,
  capabilities,
});

test("a connected tool has the capabilities that it reports, with values known before", () => {
  const first = act(
    tool,
    to.connectedToDevice(tool)(reported(known({ BATTERY_LEVEL: 80, MOTOR_TOTAL_RUNTIME: 900 }))),
  );
  const again = act(
    first,
    to.disconnectedFromDevice(tool)("AUTO"),
    to.connectedToDevice(tool)(reported(known({ BATTERY_LEVEL: undefined }))),
  );
  expect(again.capabilities).toEqual(known({ BATTERY_LEVEL: 80 }));
  expect(again).toMatchObject({ connected: true, lastSeenDate: noon });
  expect(again.accessToken).toBe(first.accessToken);
});

test("only attempts of the member that reached the tool count as failed, until one succeeds", () => {
  const fail = (isConnectedError: boolean, autoConnect?: boolean) =>
    to.connectDeviceOnError(tool)(new Error("gone"), isConnectedError, autoConnect);
  const count = (...actions: Action[]) => select.getNumberOfConnectError(act(tool, ...actions));
  expect(count(fail(true), fail(true), fail(true))).toBe(3);
  expect(count(fail(true), fail(false))).toBe(0);
  expect(count(fail(true), fail(true, true))).toBe(0);
  expect(count(fail(true), to.connectedToDevice(tool)(reported()))).toBe(0);
});

test("a link's end ends all that went on, but not what the tool has granted", () => {
  const connected = act(
    tool,
    to.connectDevice(tool)(),
    to.connectedToDevice(tool)(reported()),
    to.appAuthorized(tool)("LOW"),
    to.deviceCapabilitiesReading(tool)(),
    to.passedPreCheckForMaintenance(tool)(),
  );
  expect(select.isShowDisclaimer(connected)).toBe(false);
  expect(select.authorizeUIVisible({ ...connected, toolPermission: "MEDIUM" })).toBe(true);
  const lost = act(connected, to.disconnectedFromDevice(tool)("AUTO"));
  expect(lost).toMatchObject({ connected: false, toolPermission: "LOW", authorized: true });
  expect(lost._status).toEqual({});
  expect(select.isShowDisclaimer(lost)).toBe(true);
  const repaired = { ...connected, _status: { resetting: 10, toolSelections: [] } };
  expect(act(repaired, to.disconnectedFromDevice(tool)("AUTO"))._status).toEqual({
    toolSelections: [],
  });
  expect(select.authorizeUIVisible({ ...lost, toolPermission: "MEDIUM" })).toBe(false);
});

test("a value that is being written shows until the tool has answered", () => {
  const value = (record: DeviceRecord) => select.valueOf(record, "TOOL_COMO_BATTERY_SAVER_ON");
  const before = act(
    tool,
    to.deviceCapabilitiesReadSuccessful(tool)(known({ TOOL_COMO_BATTERY_SAVER_ON: true })),
  );
  const write = to.writeCapabilitiesDataToDevice(tool)({ TOOL_COMO_BATTERY_SAVER_ON: false }, 2000);
  const writing = act(before, write);
  expect(value(writing)).toBe(false);
  const seconds = [0, 1, 2, 3].map(
    (count) =>
      act(writing, ...Array.from({ length: count }, to.writingCountdown(tool)))._status
        ?.writingCountdown,
  );
  expect(seconds).toEqual([2, 1, 0, 0]);
  const failed = act(writing, to.deviceCapabilitiesWriteFailed(tool)("why", write.operationId));
  expect(value(failed)).toBe(true);
  expect(failed._status).toMatchObject({ writingCountdown: 0, error: "why" });
});

const alerts = (...keys: AlertKey[]) => to.deviceToolEventsUpdated(tool)(alertMapOf(keys));
const longWork = alerts("ERROR_POWERTRAIN_EVENT_OVERALL", "ERROR_POWERTRAIN_EVENT_CYCLE_DURATION");
const serviceDue = alerts(
  "WARNING_POWERTRAIN_EVENT_OVERALL",
  "WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME",
);

test("an alert shows again only after its time, deleted or not, and a report without it ends its notice", () => {
  let record = act(tool, serviceDue);
  const [first] = record.toolAlerts ?? [];
  expect(first?.key).toBe("WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME");
  expect(select.isServiceRequired(record)).toBe(true);
  record = act(record, to.deleteAlerts(tool)([first!.id]), serviceDue);
  expect([record.toolAlerts?.length, select.getNumberOfUnreadAlert(record)]).toEqual([1, 0]);
  expect(select.filterForValid(record.toolAlerts)).toEqual([]);

  expect(select.isServiceRequired(act(record, to.setServiceRequiredShowNextDay(tool)()))).toBe(
    false,
  );
  record = act(record, alerts("BATTERY_EVENT_TEMP_FATAL"));
  expect([record.toolAlerts?.length, select.isServiceRequired(record)]).toEqual([1, false]);

  vi.advanceTimersByTime(day);
  record = act(record, serviceDue);
  expect(record.toolAlerts?.map(({ read }) => read)).toEqual([false, true]);
});

test("of many alerts the newest stay, and the latest of each kind", () => {
  let record = act(tool, serviceDue);
  for (let count = 0; count < 210; count++) {
    vi.advanceTimersByTime(3_600_000);
    record = act(record, longWork);
  }
  const kept = record.toolAlerts ?? [];
  expect(kept).toHaveLength(201);
  expect([kept[0]?.date, kept.at(-1)?.date]).toEqual([Date.now(), noon]);
});

test("the notice of a low coin cell rests for the day, or for thirty", () => {
  const low = act(tool, to.connectedToDevice(tool)(reported()));
  const shownAfter = (days: number, forAMonth: boolean) => {
    vi.setSystemTime(noon);
    const dismissed = act(low, to.setcoinLowShowNextMonth(tool)(forAMonth));
    vi.setSystemTime(noon + days * day);
    return select.isCoinLowShow(dismissed);
  };
  expect(select.isCoinLowShow(low)).toBe(true);
  expect([0.4, 0.6].map((days) => shownAfter(days, false))).toEqual([false, true]);
  expect([1, 29, 30].map((days) => shownAfter(days, true))).toEqual([false, false, true]);
  // The clock was a year ahead.
  expect([true, false].map((forAMonth) => shownAfter(-365, forAMonth))).toEqual([true, true]);
});

test.each([
  [eloNumbers.talura_RTH, 6_479_999, 180],
  [eloNumbers.talura_RTH, 6_480_000, undefined],
  [eloNumbers.selvane, 3_600_000, undefined],
  [eloNumbers.selvane, undefined, 100],
])("the maintenance of %s after a runtime of %s", (eloNumber, MOTOR_TOTAL_RUNTIME, hours) => {
  const used = { ...tool, eloNumber, capabilities: known({ MOTOR_TOTAL_RUNTIME }) };
  expect(select.hoursBeforeMaintenance(used)).toBe(hours);
  expect(select.isMaintenanceEnabled({ ...used, connected: true })).toBe(hours === undefined);
  expect(select.isMaintenanceEnabled(used)).toBe(false);
});
