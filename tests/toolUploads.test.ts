import { defer, finalize, ignoreElements, type Observable, Subject, takeUntil, tap } from "rxjs";
import { afterAll, beforeEach, expect, test, vi } from "vitest";

import { ConnectivityModule } from "#/connectivity-module";
import { eloNumbers, toolNames } from "#/connectivity-module/catalogue/products";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { environment } from "#/connectivity-module/shell/environment";
import type { ReportKey, TrackingKey } from "#/connectivity-module/state/cloud";
import { commonActions } from "#/connectivity-module/state/common/common";
import { historyKey } from "#/connectivity-module/state/iot/iot";
import { iotFlows } from "#/connectivity-module/state/iot/iotFlows";
import { moduleActions } from "#/connectivity-module/state/module";
import { createModuleStore } from "#/connectivity-module/state/moduleStore";
import { combineFlows } from "#/connectivity-module/state/operators/combineFlows";
import { pageActions } from "#/connectivity-module/state/pages";
import type { Flow } from "#/connectivity-module/state/rootState";
import { persistModule } from "#/connectivity-module/state/saved/moduleRecord";
import { termsActions } from "#/connectivity-module/state/termsAndConditions";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { trackingKey } from "#/connectivity-module/state/tracking/tracking";
import { trackingFlows } from "#/connectivity-module/state/tracking/trackingFlows";
import { memoryStorage } from "#/platform/keyValue/memoryStorage";
import { issueTokens } from "#/stand-in/backend/tokens";

// The module derives the cloud's addresses from the page's address when it loads.
const backend = await vi.hoisted(async () => {
  const { startBackend } = await import("#/stand-in/backend/server");
  const started = await startBackend();
  vi.stubGlobal("location", { origin: started.url });
  return started;
});
afterAll(() => backend.close());
ConnectivityModule.init({ I18n: { locale: "en", translations: {} }, config: { env: "prod" } });

const [second, minute] = [1000, 60_000];

/** What is stored on the phone while the app is closed. */
let disk: Map<string, string>;
let isOnline: boolean;
let callsUnderWay: number;
/** Everything that should arrive in the end, and what the member was told. */
let snapshots: string[];
let events: string[];
let messages: string[];

beforeEach(() => {
  backend.reset();
  vi.useFakeTimers({
    now: Date.UTC(2027, 4, 3, 8, 10),
    // Real network calls need the other timers.
    toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "Date"],
  });
  setLogLevel(LogLevel.Off);
  disk = new Map();
  isOnline = true;
  callsUnderWay = 0;
  [snapshots, events, messages] = [[], [], []];
  backend.world.tokens.accessSeconds = 7 * 24 * 3600;
  const member = backend.world.members.find(({ key }) => key === "arjun")!;
  ConnectivityModule.setCountry("IN");
  ConnectivityModule.login({ token: issueTokens(backend.world, member).accessToken });
});

/** Fails while there is no network, and reports when it is over. */
const viaPhone = <Answer>(call$: Observable<Answer>) =>
  defer(() => {
    if (!isOnline) throw new TypeError("There is no network.");
    callsUnderWay++;
    return call$.pipe(
      finalize(() => {
        callsUnderWay--;
      }),
    );
  });

async function answered(): Promise<void> {
  while (callsUnderWay > 0) await new Promise((resolve) => setImmediate(resolve));
}

/** The fake clock stands still during real calls, so that none of them times out on a busy computer. */
async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= second) {
    await vi.advanceTimersByTimeAsync(Math.min(left, second));
    await answered();
  }
}

const secrets = { seal: async (text: string) => text, open: async (sealed: string) => sealed };

const listen: Flow = (action$) =>
  action$.pipe(
    tap((action) => {
      if (action.type === "BACKUP_HISTORY_DATA") snapshots.push(...action.value.map(historyKey));
      if (action.type === "USER_BEHAVIOR_TRACK_EVENT_ADD") events.push(trackingKey(action.payload));
      if (action.type.startsWith("DISPLAY_")) messages.push(action.type);
    }),
    ignoreElements(),
  );

/** Opens the tools' part of the app, with what is stored on the phone. */
async function openApp() {
  const closed$ = new Subject<void>();
  const { iot, behaviorTrackingClient: tracking } = environment;
  const store = createModuleStore(
    {
      ...environment,
      iot: { upload: (reports: object) => viaPhone(iot.upload(reports as object[])) },
      behaviorTrackingClient: { track: (sent) => viaPhone(tracking.track(sent)) },
    },
    (...handed) =>
      combineFlows(iotFlows, trackingFlows, listen)(...handed).pipe(takeUntil(closed$)),
  );
  const persistor = persistModule(store, memoryStorage(disk).storage, secrets);
  store.dispatch(moduleActions.hostInitialized());
  await persistor.restored;
  store.dispatch(termsActions.agreeToTermsAndConditions("v1.0.2"));
  store.dispatch(commonActions.enterConnectivity());
  return {
    dispatch: store.dispatch,
    state: () => store.getState().connectivity,
    async close() {
      persistor.flush();
      await pass(second);
      closed$.next();
    },
  };
}

const tool = (id: string, serialNumber: string) => ({
  id,
  ptId: id,
  _comoId: id,
  eloNumber: eloNumbers.quorlen,
  toolName: toolNames.quorlen.RVT18V,
  baretoolNumber: "3601RV0110",
  serialNumber,
  lastSeenDate: 1700,
  capabilities: {},
});
const tools = [
  tool("3601A1B2C3123000001F", "123000031"),
  tool("3601A1B2C31230000020", "123000032"),
];

/** Sets the next reply of a server. */
const answerNext = (path: "power-tool/report" | "tracking/event", reply: object) =>
  fetch(`${backend.url}/desk/replies`, {
    method: "POST",
    body: JSON.stringify({ method: "POST", path: `/iot/*/${path}`, ...reply }),
  });

const arrived = () => ({
  reports: backend.world.toolReports.map((report) => historyKey(report as ReportKey)),
  events: (backend.world.trackedEvents as { content: TrackingKey }[]).map(({ content }) =>
    trackingKey(content),
  ),
});

test("everything from a day without a network is uploaded once afterwards, whatever the servers do", async () => {
  disk.set("connectivity", JSON.stringify({ version: 2, devices: tools }));
  isOnline = false;
  const offline = await openApp();
  for (let work = 0; work < 27; work++) {
    const used = tools[work % 2]!;
    offline.dispatch(deviceActions.deviceToolInfoUpdated(used)({ batteryLevel: 99 - work }));
    offline.dispatch(pageActions.toolPageMount("DetailPage", used.id));
    offline.dispatch(commonActions.updateAppState(work % 2 ? "active" : "background"));
    await pass(20 * minute);
  }
  await offline.close();
  expect([snapshots.length, events.length]).toEqual([18, 27]);
  expect(arrived()).toEqual({ reports: [], events: [] });

  isOnline = true;
  const { dispatch, state } = await openApp();
  const occasion = async (ms = 12 * second) => {
    dispatch(commonActions.updateAppState("active"));
    dispatch(pageActions.landingPageMount());
    await pass(ms);
  };
  // The servers fail.
  await answerNext("power-tool/report", { status: 500 });
  await answerNext("tracking/event", { status: 500 });
  await occasion();
  expect(arrived()).toEqual({ reports: [], events: [] });

  // The servers reject single records.
  const wrong = [{ code: "TIME", content: "The time is missing" }];
  await answerNext("power-tool/report", { messages: [[], wrong] });
  await answerNext("tracking/event", { messages: [wrong, [], wrong] });
  await occasion();
  expect(Object.values(state().iot.historyDataToSync)).toMatchObject([{ trySync: 2 }]);

  // The servers are slow, and further uploads become due meanwhile.
  await answerNext("power-tool/report", { delayMs: 300 });
  await answerNext("tracking/event", { delayMs: 300, times: 3 });
  for (const wait of [8, 3, 2]) {
    dispatch(commonActions.updateAppState("active"));
    dispatch(pageActions.landingPageMount());
    await vi.advanceTimersByTimeAsync(wait * second);
  }
  await answered();
  await occasion();

  expect(state()).toMatchObject({ iot: { historyDataToSync: {} }, tracking: {} });
  const { reports, events: received } = arrived();
  expect(reports.sort()).toEqual(snapshots.sort());
  expect(received.sort()).toEqual(events.sort());
  expect(messages).toEqual([]);
});
