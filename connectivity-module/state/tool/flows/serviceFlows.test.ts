import { asyncScheduler, ignoreElements, of, tap, throwError } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers } from "#/connectivity-module/catalogue/products";
import { AppType } from "#/connectivity-module/host/host";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";

import type { ServiceRecord } from "../../cloud";
import { runForEachTool } from "../../devices/eachTool";
import { lookupDevice } from "../../devices/selectors";
import type { Environment } from "../../environment";
import { moduleActions } from "../../module";
import { createModuleStore } from "../../moduleStore";
import { combineFlows } from "../../operators/combineFlows";
import { pageActions } from "../../pages";
import type { ConnectivityState, Flow, ModuleAction } from "../../rootState";
import type { Capabilities, CapabilityValues } from "../capabilities";
import { deviceActions } from "../deviceActions";
import type { DeviceRecord, PowerToolData } from "../record";
import { serviceFlows } from "./serviceFlows";

const noon = new Date(2027, 0, 10, 12).getTime();
beforeEach(() => {
  vi.useFakeTimers({ now: noon });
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

const tool: DeviceRecord = {
  id: "a",
  ptId: "a",
  toolName: "Hammer",
  eloNumber: eloNumbers.talura_RTH,
  capabilities: known({ TOOL_MAINTENANCE_TOTAL_DONE: 2, TOOL_IDENTITY_UUID: "u-1" }),
};
const to = deviceActions;

interface Surroundings {
  /** What the tool answers. It refuses to read anything else. */
  logs?: CapabilityValues;
  /** What the cloud answers. If missing, the cloud cannot be reached. */
  cloud?: ServiceRecord[];
  known?: Partial<DeviceRecord>;
  appType?: AppType;
  page?: { name: string; params?: object };
}

/** A connected tool in the store, with its flows running. */
function serviced({ logs = {}, cloud, page, appType = AppType.DEFAULT, ...more }: Surroundings) {
  const read: string[] = [];
  const sent: ModuleAction[] = [];
  const goBack = vi.fn<() => void>();
  const environment = {
    scheduler: asyncScheduler,
    config: () => ({ appType }),
    I18n: { tc: (key: string) => key },
    navigation: { getCurrent: () => page, goBack },
    api: { getServiceRecords: () => (cloud ? of(cloud) : throwError(() => new Error("offline"))) },
    sdkRx: {
      readDataLog(_id: string, name: keyof CapabilityValues) {
        read.push(name);
        return name in logs
          ? of(known({ [name]: logs[name] }))
          : throwError(() => new Error("refused"));
      },
    },
  } as unknown as Environment;
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = createModuleStore(environment, combineFlows(runForEachTool(serviceFlows), listen));
  const devices = [{ ...tool, ...more.known }];
  store.dispatch(moduleActions.rehydrated({ devices } as unknown as ConnectivityState));
  const act = (...actions: ModuleAction[]) => {
    for (const action of actions) store.dispatch(action);
  };
  act(to.connectedToDevice(tool)(tool as PowerToolData));
  const sentOf = (type: ModuleAction["type"]) => sent.filter((action) => action.type === type);
  return { act, read, goBack, sentOf, tool: () => lookupDevice("a", store.getState())! };
}

const service = (maintenanceIndex: number, toolUsageCounter: number, day?: number) => ({
  maintenanceIndex,
  toolUsageCounter,
  ...(day && { maintenanceDatetime: day }),
});
const [done, counters] = ["TOOL_MAINTENANCE_TOTAL_DONE", "TOOL_MAINTENANCE_HISTOGRAM"] as const;

test.each<[string, Surroundings, ServiceRecord[], string[]]>([
  [
    "the cloud has all of them",
    { cloud: [service(1, 50, 11), service(2, 80, 22)], logs: { [done]: 2 } },
    [service(1, 50, 11), service(2, 80, 22)],
    [done],
  ],
  [
    "the cloud lacks one",
    { cloud: [service(1, 50, 11)], logs: { [done]: 2, [counters]: [55, 85, 0] } },
    [service(1, 55, 11), service(2, 85)],
    [done, counters],
  ],
  [
    "the cloud cannot be reached",
    { logs: { [done]: 1, [counters]: [55, 0] }, known: { serviceRecords: [service(1, 50, 11)] } },
    [service(1, 55, 11)],
    [done, counters],
  ],
  [
    "the tool does not tell its own",
    { cloud: [service(1, 50, 11)], logs: { [done]: 2 } },
    [service(1, 50, 11)],
    [done, counters],
  ],
  [
    "the tool does not answer at all",
    { cloud: [service(2, 80, 22)], known: { serviceRecords: [service(1, 50, 11)] } },
    [service(1, 50, 11)],
    [done],
  ],
])("the services of a tool, when %s", (_when, surroundings, records, asked) => {
  const { act, read, tool: now } = serviced(surroundings);
  act(to.passedPreCheckForMaintenance(tool)());
  expect(read).toEqual(asked);
  expect(now()).toMatchObject({
    serviceRecords: records,
    _status: { mergingServiceRecords: false },
  });
});

test("the services of a tool that is elsewhere come from the cloud alone", () => {
  const { act, read, tool: now } = serviced({ cloud: [service(1, 50, 11)] });
  act(to.disconnectedFromDevice(tool)("AUTO"));
  act(pageActions.toolPageMount("SERVICE_MAINTENANCE_PAGE", "a"));
  expect([read, now().serviceRecords]).toEqual([[], [service(1, 50, 11)]]);
});

const banner = { message: "Done", type: "success" } as const;
const reset = to.resetReminderCurrentValue(tool)(banner);
const resetDone = to.resetReminderCurrentValueSuccess(tool)(banner, reset.operationId);
const resetFailed = to.resetReminderCurrentValueFailed(tool)("why", reset.operationId);
const draft = (...of: Parameters<typeof service>) =>
  to.draftLatestServiceRecord(tool)(service(...of));

test("a service is kept once its reminder was reset, with the tool's own count", () => {
  const { act, sentOf, tool: now } = serviced({ logs: { [done]: 3, [counters]: [50, 80, 120] } });
  act(reset, draft(3, 118, 33), resetFailed);
  act(reset, resetFailed, draft(3, 118, 33));
  act(reset, resetDone);
  expect(now().serviceRecords).toBeUndefined();

  // The tool's service counter may have been read before the record arrives.
  act(to.deviceDataLogsForCapabilitiesReadSuccessful(tool)(known({ [done]: 3 })));
  act(reset, draft(3, 118, 33), resetDone, reset, resetDone);
  expect(now().serviceRecords).toEqual([service(3, 120, 33)]);
  expect(now().capabilities[done]?.value).toBe(3);
  expect(sentOf("device/SET_LATEST_SERVICE_RECORD_SUCCESSFUL")).toHaveLength(1);

  act(reset, draft(11, 400, 44), resetDone);
  expect(now().serviceRecords?.at(-1)).toEqual(service(11, 400, 44));
});

test("a service crew uploads its record, which counts as pending until then", () => {
  const crewApp = { appType: AppType.SELLER_APP, logs: { [done]: 1, [counters]: [50] } };
  const { act, sentOf, tool: now } = serviced(crewApp);
  const record = { ...service(1, 48, 33), trloUserId: "crew" };
  act(reset, to.draftLatestServiceRecord(tool)(record), resetDone);
  const uploaded = { ...record, toolUsageCounter: 50 };
  expect(sentOf("UPLOAD_SERVICE_RECORD")).toMatchObject([{ serviceRecord: uploaded, uuid: "u-1" }]);
  act(
    to.getServiceRecordsFromToolSuccessful(tool)(known({ [counters]: [51] })),
    to.uploadServiceRecordSuccessful(tool)(uploaded),
  );
  expect(now().serviceRecords).toEqual([service(1, 51, 33)]);
});

test("a failure is kept once, with the time at which the phone learned of it", () => {
  const { act, sentOf, tool: now } = serviced({});
  const remembers = (codes: number[], times: number[]) =>
    to.deviceDataLogsForCapabilitiesReadSuccessful(tool)(
      known({
        TOOL_FAILURE_MEMORY_HISTOGRAM: codes,
        TOOL_FAILURE_MEMORY_TIMESTAMP_HISTOGRAM: times,
      }),
    );
  act(remembers([5, 0, 7], [100, 200, 300]), remembers([5, 0, 7], [100, 200, 300]));
  vi.advanceTimersByTime(1000);
  act(remembers([9, 5, 7], [400, 100, 300]));
  expect(now().failures).toEqual([
    { type: 5, timestamp: 100, eventDatetime: noon },
    { type: 7, timestamp: 300, eventDatetime: noon },
    { type: 9, timestamp: 400, eventDatetime: noon + 1000 },
  ]);
  expect(sentOf("device/FAILURES_CHANGED")).toHaveLength(2);
});

test.each([
  ["its page", { name: "factoryResetDetail", params: { id: "a" } }, 1],
  ["that of another tool", { name: "factoryResetDetail", params: { id: "b" } }, 0],
  ["another page", { name: "toolDetailsPage", params: { id: "a" } }, 0],
  ["no page that is known", undefined, 1],
])("a factory reset is told, and leaves %s", async (_where, page, times) => {
  const { act, goBack, sentOf } = serviced({ page });
  act(to.resetFactorySuccess(tool)(1));
  await vi.advanceTimersByTimeAsync(0);
  expect(goBack).toHaveBeenCalledTimes(times);
  expect(sentOf("DISPLAY_MESSAGE_BANNER")).toMatchObject([
    { messageBanner: { message: "toolDetail.factoryReset.resetMessage" } },
  ]);
});
