import {
  asyncScheduler,
  defer,
  delay,
  ignoreElements,
  NEVER,
  of,
  Subject,
  tap,
  throwError,
} from "rxjs";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import type { Position } from "#/platform/location/contract";

import { AppType } from "../../host/host";
import { LogLevel, setLogLevel } from "../../link/logger";
import type { ApiClient } from "../cloud";
import type { Environment, PermissionsClient } from "../environment";
import { moduleActions, type SavedSlices } from "../module";
import { createModuleStore } from "../moduleStore";
import { combineFlows } from "../operators/combineFlows";
import { pageActions } from "../pages";
import type { Flow, ModuleAction } from "../rootState";
import { scanActions } from "../scan";
import { deviceActions } from "../tool/deviceActions";
import type { DeviceRecord, PowerToolData } from "../tool/record";
import { commonActions, precheckForAction, type PrecheckConfig } from "./common";
import { commonFlows } from "./commonFlows";
import { geolocationInfo, isNetworkConnected, selectModalLoading } from "./selectors";

beforeEach(() => {
  vi.useFakeTimers();
  setLogLevel(LogLevel.Off);
});
afterEach(() => {
  vi.useRealTimers();
  setLogLevel(LogLevel.Warn);
});

const minutes = 60_000;
const lockDisabled = [{ ptId: "3601AB" }];

/** The module on a phone without any problems, and a log of when the cloud and the phone were asked for what. */
function module(more: Partial<Environment> = {}) {
  const begin = Date.now();
  const asked: Record<"cloud" | "place" | "precise place" | "locks", number[]> = {
    cloud: [],
    place: [],
    "precise place": [],
    locks: [],
  };
  const answers = {
    isReady: true,
    place: { latitude: 1, longitude: 2, accuracy: 3, time: 4 } as Position | undefined,
    locks: lockDisabled as typeof lockDisabled | undefined,
    page: undefined as string | undefined,
  };
  const note = <Answer>(what: keyof typeof asked, answer: () => Answer) =>
    defer(() => {
      asked[what].push(Date.now() - begin);
      return of(answer());
    });
  const environment = {
    scheduler: asyncScheduler,
    now: () => new Date(),
    config: () => ({ appType: AppType.DEFAULT, iotBaseUrl: "cloud" }),
    I18n: { tc: (key: string) => key },
    parameters: {},
    platform: { isBLENeedLocation: () => false },
    appStateClient$: of("active"),
    sdkRx: { stateChange$: NEVER },
    permissionsClient: {
      checkBLEPermission: () => of("GRANTED"),
      checkLocationPermission: () => of({ fineLocation: "GRANTED", coarseLocation: "GRANTED" }),
    },
    systemSettingClient: {
      checkBluetoothAvailability: () => of(true),
      checkLocationAvailability: () => of(true),
      locationAvailabilityChange$: NEVER,
      getCurrentPosition: (isPrecise = false) =>
        note(isPrecise ? "precise place" : "place", () => {
          if (!answers.place) throw new Error("no fix");
          return answers.place;
        }),
    },
    api: {
      getServiceStatus: () => note("cloud", () => answers.isReady),
      getLockDisabledTools: () => note("locks", () => answers.locks),
    },
    navigation: { getCurrent: () => answers.page && { name: answers.page } },
    ...more,
  } as unknown as Environment;

  const sent: ModuleAction[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(action)),
      ignoreElements(),
    );
  const store = createModuleStore(environment, combineFlows(commonFlows, listen));
  const act = (...actions: ModuleAction[]) => {
    for (const action of actions) store.dispatch(action);
  };
  const state = () => store.getState();
  const common = () => state().connectivity.common;
  const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
  return { act, state, common, sent, asked, answers, pass };
}

const { enterConnectivity, leaveConnectivity, updateAppState } = commonActions;

test("the cloud is asked often while it is not ready, seldom while it is, and at each return", async () => {
  const { act, state, asked, answers, pass } = module();
  act(enterConnectivity());
  await pass(20 * minutes);
  // On entry, at the first report of the app's state, and 25 seconds after the cloud's answer has changed.
  expect(asked.cloud.splice(0)).toEqual([0, 0, 25_000]);

  answers.isReady = false;
  act(updateAppState("active"));
  await pass(2 * minutes);
  const at = 20 * minutes;
  expect(asked.cloud.splice(0)).toEqual([at, at + 25_000, at + 55_000, at + 85_000, at + 115_000]);
  expect(isNetworkConnected(state())).toBe(false);

  act(leaveConnectivity());
  await pass(60 * minutes);
  expect(asked.cloud).toEqual([]);
});

test("a phone that can't say what is switched on is asked again, and counts as neither on nor off", async () => {
  let hasWoken = false;
  const answer$ = defer(() => {
    if (!hasWoken) throw new Error("still starting");
    return of(true);
  });
  const systemSettingClient = {
    checkBluetoothAvailability: () => answer$,
    checkLocationAvailability: () => answer$,
    locationAvailabilityChange$: NEVER,
  } as unknown as Environment["systemSettingClient"];
  const { act, common, pass } = module({ systemSettingClient });
  act(enterConnectivity());
  await pass(5000);
  expect([common().bluetoothChecked, common().locationChecked]).toEqual([undefined, false]);
  hasWoken = true;
  await pass(2000);
  expect(common()).toMatchObject({
    bluetoothChecked: true,
    isBLEAdapterOn: true,
    locationChecked: true,
    locationAvailable: true,
  });
});

describe("the phone's place", () => {
  test("is followed while it can be had, first roughly", async () => {
    const { act, state, asked, pass } = module();
    act(enterConnectivity());
    await pass(5 * minutes);
    expect(asked).toMatchObject({ place: [0, 5 * minutes], "precise place": [0, 5 * minutes] });
    expect(geolocationInfo(state())).toMatchObject({ latitude: 1 });

    for (const end of [
      updateAppState("background"),
      commonActions.locationAvailabilityChanged(false),
      leaveConnectivity(),
    ]) {
      act(updateAppState("active"), commonActions.locationAvailabilityChanged(true));
      await pass(0);
      act(end);
      asked.place.length = 0;
      await pass(10 * minutes);
      expect(asked.place).toEqual([]);
    }
  });

  test("stays the last one known when none can be had", async () => {
    const { act, state, asked, answers, pass } = module();
    act(enterConnectivity());
    await pass(0);
    answers.place = undefined;
    asked.place.length = 0;
    act(updateAppState("background"), updateAppState("active"));
    await pass(40_000);
    expect(asked.place).toEqual([0, 10_000, 20_000, 30_000]);
    expect(geolocationInfo(state())).toMatchObject({ latitude: 1 });
  });
});

test.each([
  ["asked for at each return by a phone that tells only then whether that still holds", false, 1],
  ["looked at where that is enough", true, 0],
])("a place that the member keeps for good is %s", (_how, checkKnowsRefusals, requests) => {
  const refused = of({ fineLocation: "DENIED", coarseLocation: "DENIED" });
  const { act, sent } = module({
    permissionsClient: {
      checkKnowsRefusals,
      checkBLEPermission: () => of("GRANTED"),
      checkLocationPermission: () => refused,
      requestLocationPermission: () => refused,
    } as Partial<PermissionsClient> as PermissionsClient,
  });
  act(enterConnectivity());
  sent.length = 0;
  act(updateAppState("active"));
  expect(sent.filter(({ type }) => type === "REQUEST_LOCATION_PERMISSION")).toHaveLength(requests);
  expect(sent.some(({ type }) => type === "CHECK_LOCATION_PERMISSION_RESULT")).toBe(true);
});

test("a permission is unknown when its check fails, and denied when the request does", () => {
  const failure = () => throwError(() => new Error("no answer"));
  const { act, common } = module({
    permissionsClient: {
      checkBLEPermission: failure,
      requestBLEPermission: failure,
      checkLocationPermission: failure,
      requestLocationPermission: failure,
    } as Partial<PermissionsClient> as PermissionsClient,
  });
  const known = () => [common().blePermission, common().fineLocationPermission];
  act(enterConnectivity());
  expect(known()).toEqual(["UNKNOWN", "UNKNOWN"]);
  act(commonActions.requestBLEPermission(), commonActions.requestLocationPermission());
  expect(known()).toEqual(["DENIED", "DENIED"]);
});

test("an NFC tool whose data is five minutes old asks for a tap", async () => {
  const { act, sent, pass } = module();
  const read = (id: string, age: number) => ({ id, isNfc: true, lastSeenDate: Date.now() - age });
  const devices = [read("old", 5 * minutes), read("new", 5 * minutes - 2000)];
  act(moduleActions.rehydrated({ devices } as unknown as SavedSlices), enterConnectivity());
  const askedFor = () =>
    sent
      .splice(0)
      .flatMap((action) => (action.type === "tool/DISPLAY_REFRESH_BUBBLE" ? action.id : []));
  expect(askedFor()).toEqual(["old"]);
  await pass(minutes);
  expect(askedFor()).toEqual(["new", "old"]);
});

test("modals that come together show one after the other, a pressing one at once, and stay while pages change", async () => {
  const { act, common, answers, pass } = module();
  const modal = (title: string, isPressing?: boolean) =>
    commonActions.displayMessageModal({ title }, isPressing);
  const seen: (string | undefined)[] = [];
  const look = async () => {
    await pass(0);
    const { messageModal } = common();
    seen.push(messageModal?.modalId ?? messageModal?.title);
  };
  act(modal("A"), modal("B"), modal("C"));
  await look();
  act(modal("!", true), modal("D"));
  answers.page = "toolDetailsPage";
  act(pageActions.toolPageMount("DetailPage", "a"));
  await look();
  for (let left = 0; left < 5; left++) {
    act(commonActions.clearMessageModal());
    await look();
  }
  expect(seen).toEqual(["C", "!", "D", "C", "B", "A", undefined]);
});

test.each([
  ["landingPage", "toolDetailsPage", true],
  ["toolDetailsPage", "toolAlertsPage", true],
  ["toolAlertsPage", "toolDetailsPage", false],
  ["toolDetailsPage", "toolDetailsPage", false],
  ["landingPage", undefined, false],
])("a banner that shows on %s and then %s: %s", (before, page, isKept) => {
  const { act, common, answers } = module();
  const open = (name?: string) => {
    const isFirst = name === "landingPage";
    answers.page = isFirst ? "the host's page" : name;
    act(isFirst ? pageActions.landingPageMount() : pageActions.toolPageMount("DetailPage", "a"));
  };
  open(before);
  act(commonActions.displayMessageBanner({ message: "Saved", type: "success" }));
  open(page);
  expect(common().messageBanner !== undefined).toBe(isKept);
});

describe("the indicator of a connection ends", () => {
  const tool: DeviceRecord = { id: "a", ptId: "a", toolName: "A", eloNumber: "", capabilities: {} };
  const to = deviceActions;
  test.each<[string, ModuleAction]>([
    ["when the tool is connected", to.connectedToDevice(tool)(tool as PowerToolData)],
    ["when it fails", to.connectDeviceOnError(tool)("", true)],
    ["when it is given up", to.disconnectDevice(tool)("MANUAL")],
    [
      "when the tool is removed",
      { type: "REMOVE_DEVICE", device: { ...tool, _status: { connecting: true } } },
    ],
  ])("%s", (_when, end) => {
    const { act, common } = module();
    act(to.connectingToDevice(tool)(true));
    expect(common().loadingModal).toBeUndefined();
    act(to.connectingToDevice(tool)());
    act(to.connectedToDevice({ id: "b" })(tool as PowerToolData, true));
    expect(common().loadingModal).toBe("modal.loading.connecting");
    act(end);
    expect(common().loadingModal).toBeUndefined();
  });
});

test("a service crew waits until its rights are known", async () => {
  const { act, common, pass } = module({
    config: () => ({ appType: AppType.SELLER_APP }) as ReturnType<Environment["config"]>,
    api: {
      checkServiceCrewPermission: () => of(null).pipe(delay(500)),
      getServiceStatus: () => NEVER,
    } as Partial<ApiClient> as ApiClient,
  });
  act(enterConnectivity());
  expect(common().loadingModal).toBe("modal.loading.default");
  await pass(500);
  expect(common()).toMatchObject({ loadingModal: undefined, userInfo: undefined });
});

describe("what needs a check before", () => {
  const [done, refused] = [scanActions.startScan(), scanActions.stopScan()];
  const offline = "messageBanner.maintenanceReminder.networkTimeout";
  const ofTool = (id: string): PrecheckConfig => ({ checkToolLockAdmin: { id } });
  const nowhere = () => ({ appType: AppType.DEFAULT }) as ReturnType<Environment["config"]>;

  interface Case {
    login?: "none" | "from the login page";
    /** What the cloud has answered before, and what it answers now. */
    isReady?: readonly [before: boolean | undefined, now: boolean];
    /** The list of disabled locks: "known" was fetched before, "none" can't be fetched. */
    locks?: "known" | "none";
    config?: PrecheckConfig;
    hasCloud?: false;
  }
  test.each<[string, Case, outcome: string, questions: number]>([
    ["is done", {}, "done", 0],
    [
      "is done without a login that it does not need",
      { login: "none", config: { checkLogin: false } },
      "done",
      0,
    ],
    ["asks for a login", { login: "none" }, "loginRequired", 0],
    [
      "asks for it whoever comes from the login page",
      { login: "from the login page" },
      "loginRequired",
      0,
    ],
    ["waits for the cloud's first answer", { isReady: [undefined, true] }, "done", 1],
    ["is done once the cloud answers again", { isReady: [false, true] }, "done", 1],
    ["is refused when the cloud still does not", { isReady: [false, false] }, offline, 2],
    [
      "is refused for a tool whose lock is disabled",
      { locks: "known", config: ofTool("3601ab") },
      "messageBanner.contactToolAdmin",
      0,
    ],
    [
      "is refused once that is known",
      { config: ofTool("3601ab") },
      "messageBanner.contactToolAdmin",
      1,
    ],
    ["is done for another tool", { config: ofTool("3601ac") }, "done", 1],
    [
      "is refused while that cannot be known",
      { locks: "none", config: ofTool("3601ac") },
      offline,
      2,
    ],
    [
      "is refused without that question when the cloud does not answer",
      { isReady: [false, false], config: ofTool("3601ac") },
      offline,
      2,
    ],
    [
      "is done where there is no cloud",
      { hasCloud: false, isReady: [false, false], locks: "none", config: ofTool("3601ab") },
      "done",
      0,
    ],
  ])(
    "%s",
    (_what, { login, isReady = [true, true], locks, config, hasCloud }, outcome, questions) => {
      const { act, common, sent, asked, answers } = module(
        hasCloud === false ? { config: nowhere } : {},
      );
      if (login !== "none") act(moduleActions.login({ token: "token" }));
      if (login === "from the login page") act(enterConnectivity(true));
      if (locks === "known") act(commonActions.getLockDisabledToolsSuccessful(lockDisabled));
      if (locks === "none") answers.locks = undefined;
      const [before, now] = isReady;
      if (before !== undefined) act(commonActions.updateReachabilityState(before));
      answers.isReady = now;
      sent.length = 0;
      for (const questionsBefore of Object.values(asked)) questionsBefore.length = 0;

      // An answer that the first precheck gets also serves the second.
      act(precheckForAction(done, refused, config), precheckForAction(done, refused, config));
      const { messageModalQ, messageBanner, _status } = common();
      const told = messageModalQ[0]?.modalId ?? messageBanner?.message ?? "done";
      expect([told, asked.locks.length + asked.cloud.length]).toEqual([outcome, questions]);
      const end = outcome === "done" ? done : refused;
      expect(sent.filter((action) => action === done || action === refused)).toEqual([end, end]);
      expect(_status?.preCheckForAction).toBeFalsy();
    },
  );

  test("keeps the member where they are while the cloud is asked, whichever answer comes first", () => {
    const locks = new Subject<typeof lockDisabled>();
    const api = { getLockDisabledTools: () => locks, getServiceStatus: () => NEVER };
    const { act, state, sent } = module({ api } as unknown as Partial<Environment>);
    act(moduleActions.login({ token: "token" }), commonActions.updateReachabilityState(true));
    act(precheckForAction(done, refused, ofTool("3601ac")));
    expect(selectModalLoading(state())).toBe("modal.loading.default");
    locks.next(lockDisabled);
    locks.complete();
    expect(selectModalLoading(state())).toBeUndefined();
    expect(sent).toContain(done);

    sent.length = 0;
    act(commonActions.updateReachabilityState(false), precheckForAction(done, refused));
    expect(selectModalLoading(state())).toBe("modal.loading.default");
    act(commonActions.updateReachabilityState(true));
    expect(selectModalLoading(state())).toBeUndefined();
    expect(sent).toContain(done);
  });
});

test("the disabled locks of one member don't count for the next, however late the cloud tells them", () => {
  const locks = new Subject<typeof lockDisabled>();
  const api = { getLockDisabledTools: () => locks, getServiceStatus: () => NEVER };
  const { act, state, common, sent } = module({ api } as unknown as Partial<Environment>);
  const done = commonActions.openAppSetting();
  act(moduleActions.login({ token: "token" }), enterConnectivity());
  act(commonActions.updateReachabilityState(true));
  act(precheckForAction(done, undefined, { checkToolLockAdmin: { id: "3601ac" } }));
  act(moduleActions.logout(), moduleActions.login({ token: "next member" }));
  locks.next(lockDisabled);
  expect(common().lockDisabledTools).toBeUndefined();
  expect(sent).not.toContain(done);
  expect(selectModalLoading(state())).toBeUndefined();
});

test("who builds the module into an app sees what it was not handed, and behind five quick taps all of it", async () => {
  const tap = commonActions.triggerHiddenHostAppInformation();
  const parameters = { I18n: { locale: "en", translations: {} }, config: { env: "prod" } };
  const { act, common, pass } = module({ parameters });
  act(enterConnectivity());
  await pass(0);
  expect(common().messageModal).toEqual({ modalId: "hostAppError" });
  act(tap, tap, tap, tap);
  await pass(5001);
  act(tap);
  expect(common().messageModal).toEqual({ modalId: "hostAppError" });
  act(tap, tap, tap, tap);
  expect(common().messageModal).toMatchObject({
    body: 'I18n - true\nconfig - {"env":"prod"}\ncountry - undefined\n',
  });

  const complete = module({ parameters: { ...parameters, country: "" } });
  complete.act(enterConnectivity());
  await pass(0);
  expect(complete.common().messageModal).toBeUndefined();
});
