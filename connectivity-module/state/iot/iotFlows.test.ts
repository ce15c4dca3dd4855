import {
  asyncScheduler,
  defer,
  delay,
  ignoreElements,
  mergeMap,
  type Observable,
  of,
  tap,
  throwError,
  timer,
} from "rxjs";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { AppType } from "../../host/host";
import { LogLevel, setLogLevel } from "../../link/logger";
import type { ReportKey, UploadResult } from "../cloud";
import { commonActions } from "../common/common";
import type { Environment } from "../environment";
import { moduleActions, type SavedSlices } from "../module";
import { createModuleStore } from "../moduleStore";
import { nfcActions } from "../nfc/nfc";
import { combineFlows } from "../operators/combineFlows";
import type { Flow, ModuleAction } from "../rootState";
import { dataTermsAndConditions } from "../termsAndConditions";
import type { Capabilities } from "../tool/capabilities";
import { deviceActions } from "../tool/deviceActions";
import type { DeviceRecord, NfcToolData } from "../tool/record";
import { iotFlows } from "./iotFlows";

const start = Date.UTC(2027, 0, 10, 10, 20);
const [minute, hour] = [60_000, 3_600_000];

beforeEach(() => {
  vi.useFakeTimers({ now: start });
  setLogLevel(LogLevel.Off);
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

const tool = (id: string, more: Partial<DeviceRecord> = {}): DeviceRecord => ({
  id,
  ptId: id,
  serialNumber: id,
  toolName: "Hammer",
  eloNumber: "17",
  capabilities: {},
  lastSeenDate: 1,
  updatedDate: start - minute,
  ...more,
});

interface Surroundings {
  devices?: DeviceRecord[];
  appType?: AppType;
  iotBaseUrl?: string;
  hasAgreed?: boolean;
  /** What the cloud answers to the reports of these tools; it takes them unless told otherwise. */
  answer?: (tools: string[]) => Observable<UploadResult<ReportKey>[]>;
}

type Sent = Required<ReportKey> & { ptId: string };
const take = (sent: readonly Sent[]) => of(sent.map((data) => ({ data })));

/** The module's store with what it tells the cloud. */
function phone({
  devices = [tool("a")],
  appType = AppType.DEFAULT,
  hasAgreed = true,
  answer,
  ...address
}: Surroundings = {}) {
  const { iotBaseUrl } = { iotBaseUrl: "cloud", ...address };
  /** The tools of each upload. */
  const uploads: string[][] = [];
  const encrypted: string[] = [];
  const services = vi.fn<(record: object) => Observable<undefined>>(() => of(undefined));
  const status = vi.fn<() => boolean>(() => true);
  const environment = {
    scheduler: asyncScheduler,
    now: () => new Date(),
    config: () => ({ appType, iotBaseUrl, cloudUploadDisabledElos: [] }),
    platform: { uniqueId: () => "phone" },
    I18n: { tc: (key: string) => key },
    encrypt: (ptId: string) =>
      defer(() => {
        encrypted.push(ptId);
        return of(ptId);
      }),
    iot: {
      upload: (body: Sent | Sent[]) =>
        defer(() => {
          const reports = [body].flat();
          const tools = reports.map(({ ptId }) => ptId);
          uploads.push(tools);
          return answer?.(tools) ?? take(reports);
        }),
    },
    api: {
      uploadServiceRecord: (record: object) => defer(() => services(record)),
      getServiceStatus: () => of(status()),
    },
  } as unknown as Environment;
  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = createModuleStore(environment, combineFlows(iotFlows, listen));
  const termsAndConditions = hasAgreed
    ? { version: dataTermsAndConditions.version, timestamp: start }
    : {};
  store.dispatch(moduleActions.hostInitialized());
  store.dispatch(
    moduleActions.rehydrated({ devices, termsAndConditions } as unknown as SavedSlices),
  );
  const act = async (action: ModuleAction, ms = 100) => {
    store.dispatch(action);
    await vi.advanceTimersByTimeAsync(ms);
  };
  const types = () => sent.splice(0).map(({ type }) => type);
  return {
    act,
    types,
    uploads,
    encrypted,
    services,
    status,
    iot: () => store.getState().connectivity.iot,
    tool: () => store.getState().connectivity.devices[0]!,
  };
}

const { updateAppState, updateReachabilityState, enterConnectivity } = commonActions;
const used = (id: string) => deviceActions.deviceToolInfoUpdated({ id })({ batteryLevel: 9 });
const refuse = (tools: string[]) =>
  of(
    tools.map((serialNumber) => ({
      data: { serialNumber, recordedDatetime: start - minute },
      messages: [{ code: "NO", content: "no" }],
    })),
  );

test("tools are uploaded at each occasion, but not too often, and only with news", async () => {
  const { act, uploads } = phone({ devices: [tool("a"), tool("near", { lastSeenDate: 0 })] });
  await vi.advanceTimersByTimeAsync(20 * minute);
  expect(uploads).toEqual([]);
  await act(updateReachabilityState(false));
  await act(updateReachabilityState(true), 3000);
  await act(used("a"));
  await act(updateAppState("active"), 8000);
  expect(uploads).toEqual([["a"]]);
  await act(updateAppState("background"), 11_000);
  await act(updateAppState("active"), 11_000);
  expect(uploads).toEqual([["a"], ["a"]]);
  await act(used("a"), 10 * minute);
  expect(uploads).toHaveLength(3);
});

test("a tool that an earlier version has stored otherwise keeps no other back", async () => {
  const odd = {
    POWERTRAIN_SPEED_LEVELS_COUNT: { value: 2 },
    POWERTRAIN_SPEED_LEVELS_RPM: { value: "9" },
  };
  const devices = [
    tool("nameless", { ptId: "" }),
    tool("odd", { capabilities: odd as unknown as Capabilities }),
    tool("a"),
  ];
  const { act, uploads, iot } = phone({ devices });
  await act(updateAppState("active"), 11_000);
  expect(uploads).toEqual([["a"]]);
  await act(used("a"));
  await act(used("odd"));
  await act(enterConnectivity(), hour);
  await act(updateAppState("background"));
  expect(iot().historyDataToSync).toEqual({});
});

test.each<[string, Surroundings, ModuleAction?]>([
  ["in a country without a cloud", { iotBaseUrl: undefined }],
  ["in the app of the service crews", { appType: AppType.SELLER_APP }],
  ["before the terms are agreed to", { hasAgreed: false }],
  ["during a tap", {}, nfcActions.nfcTapStart()],
])("nothing is uploaded %s, but the hours are kept", async (_when, surroundings, before) => {
  const { act, uploads, iot } = phone(surroundings);
  await act(before ?? enterConnectivity());
  await act(enterConnectivity());
  await act(updateAppState("active"));
  expect(uploads).toEqual([]);
  expect(Object.keys(iot().historyDataToSync)).toEqual([`null-a-${start - minute}`]);
});

test("the tools are kept as they are when the module opens and at each full hour", async () => {
  const { act, types } = phone();
  await act(enterConnectivity());
  expect(types()).toContain("BACKUP_HISTORY_DATA");
  await act(commonActions.leaveConnectivity(), 40 * minute - 1000);
  await act(enterConnectivity(), 500);
  expect(types()).not.toContain("BACKUP_HISTORY_DATA");
  await vi.advanceTimersByTimeAsync(3 * hour);
  expect(types()).toEqual(Array(3).fill("BACKUP_HISTORY_DATA"));
});

test("each identity is encrypted once, and the screen can move in between", async () => {
  const { act, encrypted, uploads } = phone({ devices: ["a", "b", "c"].map((id) => tool(id)) });
  await act(enterConnectivity());
  await act(used("a"), 0);
  const turns: string[][] = [];
  await act(updateAppState("active"), 0);
  for (let turn = 0; turn < 5; turn++) {
    turns.push(encrypted.splice(0));
    vi.advanceTimersToNextTimer();
  }
  expect(turns.filter(({ length }) => length > 0)).toEqual([["a"], ["b"], ["c"]]);
  expect(uploads).toEqual([["a"], ["a", "b", "c"]]);
});

test("an hour that the cloud refuses is sent alone, and given up at the third time", async () => {
  const { act, uploads, iot } = phone({ devices: [tool("a"), tool("b")], answer: refuse });
  await act(enterConnectivity());
  for (let occasion = 0; occasion < 4; occasion++) await act(updateAppState("active"), 11_000);
  expect(uploads).toEqual([["a", "b"], ["a"], ["b"], ["a"], ["b"]]);
  expect(iot().historyDataToSync).toEqual({});
});

test("a new service is tried again at once, other news at the next occasion", async () => {
  const { act, uploads } = phone({ answer: () => throwError(() => new Error("offline")) });
  await act(updateAppState("active"), 11_000);
  expect(uploads).toHaveLength(1);
  const record = { maintenanceIndex: 1, toolUsageCounter: 40 };
  await act(deviceActions.setLatestServiceRecordSuccessful({ id: "a" })(record));
  expect(uploads).toHaveLength(5);
});

test("a new service is news, even of a tool that has told nothing since the last upload", async () => {
  const { act, uploads } = phone();
  await act(updateAppState("active"), 11_000);
  const record = { maintenanceIndex: 1, toolUsageCounter: 40 };
  await act(deviceActions.setLatestServiceRecord({ id: "a" })(record));
  await act(deviceActions.setLatestServiceRecordSuccessful({ id: "a" })(record));
  expect(uploads).toEqual([["a"], ["a"]]);
});

const tapped = { ...tool("a", { uid: "tag" }), eloNumber: "1720NF0100" } as NfcToolData;
test.each([
  ["by Bluetooth", used("a")],
  ["at a tap", nfcActions.nfcToolReadSuccessful(tapped)],
])("what a tool tells %s is uploaded after the clock was set back, too", async (_how, news) => {
  const { act, uploads } = phone();
  await act(updateAppState("active"), 11_000);
  vi.setSystemTime(start - hour);
  await act(news);
  await act(updateAppState("background"));
  expect(uploads).toEqual([["a"], ["a"]]);
});

test("the kept hours never grow so large that the phone could not read them back", async () => {
  const value = Array.from({ length: 5000 }, () => 1000);
  const capabilities: Capabilities = {
    TOOL_CUTOFF_HISTOGRAM: {
      name: "TOOL_CUTOFF_HISTOGRAM",
      readable: true,
      writeable: false,
      value,
    },
  };
  const { act, iot } = phone({ devices: [tool("a", { capabilities })], hasAgreed: false });
  await act(enterConnectivity());
  for (let passed = 0; passed < 30; passed++) await act(used("a"), hour);
  const kept = Object.values(iot().historyDataToSync);
  expect(JSON.stringify(kept).length).toBeLessThan(400_000);
  expect(kept.length).toBeGreaterThan(10);
  expect(kept.at(-1)?.updatedDate).toBeGreaterThan(start + 28 * hour);
});

describe("a maintenance may be reset when the cloud", () => {
  const failed = ["FAILED_PRE_CHECK_FOR_MAINTENANCE", "DISPLAY_MESSAGE_BANNER"];
  const passed = ["PASSED_PRE_CHECK_FOR_MAINTENANCE"];
  const crew = { appType: AppType.SELLER_APP };
  const offline = () => throwError(() => new Error("offline"));
  test.each<[string, Surroundings, boolean, string[]]>([
    ["is ready", {}, true, passed],
    ["is not ready", {}, false, failed],
    ["is none", { iotBaseUrl: undefined }, false, passed],
    ["takes the crew's report", crew, false, ["IOT_SYNC_SUCCESSFUL", ...passed]],
    ["refuses it", { ...crew, answer: refuse }, false, ["IOT_SYNC_SUCCESSFUL", ...passed]],
    ["cannot be reached", { ...crew, answer: offline }, true, failed],
  ])("%s", async (_case, surroundings, isReady, outcome) => {
    const { act, types, status } = phone(surroundings);
    status.mockReturnValue(isReady);
    types();
    await act(deviceActions.preCheckForMaintenance({ id: "a" })("a"));
    expect(types()).toEqual(["PRE_CHECK_FOR_MAINTENANCE", ...outcome]);
  });
});

test("a crew's pending services are uploaded until the cloud has taken them, each once at a time", async () => {
  const own = { maintenanceIndex: 1, toolUsageCounter: 40, trloUserId: "crew" };
  const serviceRecords = [own, { ...own, maintenanceIndex: 2, trloUserId: "other" }];
  const {
    act,
    services,
    tool: now,
  } = phone({
    appType: AppType.SELLER_APP,
    devices: [tool("a", { serviceRecords, updatedDate: 0 })],
  });
  services.mockImplementation(() => throwError(() => new Error("offline")));
  await act(moduleActions.login({ token: "one" }));
  await act(commonActions.checkServiceCrewPermissionResult({ trloUserId: "crew" }));
  await act(updateAppState("active"));
  expect(services).toHaveBeenCalledTimes(4);

  services.mockClear();
  services.mockImplementation(() => of(undefined).pipe(delay(1000)));
  await act(updateReachabilityState(true));
  await act(updateAppState("background"), 2000);
  await act(updateAppState("active"));
  expect(services.mock.calls).toEqual([[{ maintenanceIndex: 1, toolUsageCounter: 40, ptId: "a" }]]);
  expect(now().serviceRecords?.map(({ trloUserId }) => trloUserId)).toEqual([undefined, "other"]);
});

test("a pending service waits for the member who has done it", async () => {
  const own = { maintenanceIndex: 1, toolUsageCounter: 40, trloUserId: "crew" };
  const devices = [tool("a", { serviceRecords: [own] })];
  const { act, services } = phone({ appType: AppType.SELLER_APP, devices });
  const lost = new Error("offline");
  services.mockImplementation(() => timer(1000).pipe(mergeMap(() => throwError(() => lost))));
  const logIn = async (token: string) => act(moduleActions.login({ token }));
  const isCrew = (trloUserId: string) =>
    commonActions.checkServiceCrewPermissionResult({ trloUserId });

  await logIn("one");
  await act(isCrew("crew"));
  await act(updateAppState("active"));
  await act(moduleActions.logout());
  await logIn("two");
  await act(updateAppState("background"), 10_000);
  await act(isCrew("other"));
  await act(updateAppState("active"), 10_000);
  expect(services).toHaveBeenCalledTimes(1);
  await act(isCrew("crew"));
  await act(updateAppState("background"));
  expect(services).toHaveBeenCalledTimes(2);
});
