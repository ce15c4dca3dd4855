import { firstValueFrom, lastValueFrom, type Observable, toArray } from "rxjs";
import { afterAll, beforeEach, expect, onTestFinished, test, vi } from "vitest";

import { ConnectivityModule } from "#/connectivity-module";
import { AppType, type HostOptions } from "#/connectivity-module/host/host";
import type { TrackingEvent } from "#/connectivity-module/state/cloud";
import { device } from "#/platform/device";
import { startBackend } from "#/stand-in/backend/server";
import { issueTokens } from "#/stand-in/backend/tokens";

const backend = await startBackend();
afterAll(() => backend.close());
// The module derives the cloud's addresses from the page's address when it loads.
vi.stubGlobal("location", { origin: backend.url });
const { environment } = await import("#/connectivity-module/shell/environment");
const { iot, api, behaviorTrackingClient, encrypt } = environment;

const ptId = "3601A1B2C3123000001F";
const uuid = "5f0c0001-0000-4000-8000-000000000001";
const hour = 3_600_000;
const event: TrackingEvent = {
  timestamp: 1800,
  category: 2,
  type: "SETTING",
  isOnline: true,
  isLoggedIn: false,
  isLocationEnabled: false,
};

const member = () => backend.world.members.find(({ key }) => key === "arjun")!;

const options: HostOptions = {
  I18n: { locale: "en", translations: {} },
  config: { env: "prod" },
};
ConnectivityModule.init(options);
ConnectivityModule.setCountry("IN");
const logIn = () =>
  ConnectivityModule.login({ token: issueTokens(backend.world, member()).accessToken });

const report = {
  ptId: await firstValueFrom(encrypt(ptId)),
  baretoolNumber: "06019L5000",
  serialNumber: "123004567",
  recordedDatetime: 1700,
};

const calls = async () => {
  const reply = await fetch(`${backend.url}/desk/requests`);
  return (await reply.json()) as {
    method: string;
    path: string;
    headers: Record<string, string>;
    status: number;
    reason?: string;
    body: unknown;
  }[];
};
const script = (reply: object) =>
  fetch(`${backend.url}/desk/replies`, { method: "POST", body: JSON.stringify(reply) });
const outcome = (answer: Observable<unknown>) =>
  firstValueFrom(answer).catch((failure: unknown) => failure);

beforeEach(() => {
  backend.reset();
  const { world } = backend;
  world.serviceRecords[ptId] = [{ maintenanceIndex: 1, toolUsageCounter: 40 }];
  world.lockDisabledTools = [{ ptId }];
  world.toolJournals[ptId] = {
    hours: [5 * hour, 6 * hour, 9 * hour],
    hourly: { totalMotorRuntime: 600, cutoff: { bin1: 1, bin2: 2 } },
    place: { city: "Bengaluru", datetime: 9 * hour },
  };
  ConnectivityModule.setCountry("IN");
  logIn();
});

const encrypted = expect.stringMatching(/^[\w+/]{683}=$/) as unknown;
const bearer = { authorization: expect.stringMatching(/^Bearer \S+$/) as unknown };
const signature = { signature: encrypted };
const marked = { ...bearer, isneedauth: "true" };
const ofTool = { ptid: encrypted, uuid };

test.each<[string, () => Observable<unknown>, object, unknown]>([
  ["POST /power-tool/report", () => iot.upload([report]), bearer, [{ data: report, messages: [] }]],
  [
    "PATCH /power-tool/report",
    () => iot.upload(report, true),
    signature,
    [{ data: report, messages: [] }],
  ],
  [
    "POST /tracking/event",
    () => behaviorTrackingClient.track([event]),
    signature,
    [{ data: expect.anything() as unknown, messages: [] }],
  ],
  ["GET /actuator/health/readiness", () => api.getServiceStatus(), signature, true],
  [
    "GET /power-tool/service-records",
    () => api.getServiceRecords(ptId, uuid),
    { ...signature, ...ofTool },
    [{ maintenanceIndex: 1, toolUsageCounter: 40 }],
  ],
  [
    "POST /power-tool/service-records",
    () => api.uploadServiceRecord({ ptId, uuid, maintenanceIndex: 2, toolUsageCounter: 80 }),
    bearer,
    undefined,
  ],
  [
    "GET /service-crew",
    () => api.checkServiceCrewPermission(),
    marked,
    expect.objectContaining({ trloUserId: "crew-1" }),
  ],
  ["GET /power-tool/assignment/anti", () => api.getLockDisabledTools(), marked, [{ ptId }]],
  [
    "GET /power-tool/records/dates",
    () => api.getJournalRecords(ptId, uuid),
    { ...marked, ...ofTool },
    [5 * hour, 6 * hour, 9 * hour],
  ],
  [
    "GET /power-tool/records/datalog/diff",
    () =>
      api.getJournalDatalogs(ptId, uuid, 5 * hour, 9 * hour, [
        "MOTOR_TOTAL_RUNTIME",
        "TOOL_CUTOFF_HISTOGRAM",
      ]),
    { ...marked, ...ofTool },
    { totalMotorRuntime: 1200, cutoff: { bin1: 2, bin2: 4 } },
  ],
  [
    "GET /power-tool/records/geocode/last",
    () => api.getJournalGeocodeLatest(ptId, uuid),
    { ...marked, ...ofTool },
    { city: "Bengaluru", datetime: 9 * hour },
  ],
  [
    "POST /power-tool/torque/lock/audit",
    () =>
      api.torqueLockAudit({
        ptId: report.ptId,
        fromIsLocked: false,
        toIsLocked: true,
        datetime: 1,
      }),
    bearer,
    undefined,
  ],
])("%s", async (name, ask, credentials, answer) => {
  expect(await firstValueFrom(ask())).toEqual(answer);
  const [method, path] = name.split(" ");
  const [call, ...more] = await calls();
  expect(more).toEqual([]);
  expect(call).toMatchObject({ method, path: `/iot/production-rap${path}`, headers: credentials });
  const { headers = {} } = call ?? {};
  expect("authorization" in headers).toBe(!("signature" in credentials));
  expect(headers["module-version"]).toBe(path === "/tracking/event" ? undefined : "3.7.0");
});

test("the cloud remembers what it was told", async () => {
  const { world } = backend;
  const services = [{ maintenanceIndex: 2, toolUsageCounter: 80 }];
  await firstValueFrom(iot.upload([{ ...report, serviceRecords: services }]));
  await firstValueFrom(
    api.uploadServiceRecord({ ptId, maintenanceIndex: 3, toolUsageCounter: 120 }),
  );
  await firstValueFrom(behaviorTrackingClient.track([event]));
  expect(world.toolReports).toMatchObject([{ ptId, serialNumber: report.serialNumber }]);
  expect(await firstValueFrom(api.getServiceRecords(ptId))).toMatchObject([
    { maintenanceIndex: 1 },
    { maintenanceIndex: 2 },
    { maintenanceIndex: 3 },
  ]);
  const { timestamp, category, type } = event;
  expect(world.trackedEvents).toMatchObject([
    {
      clientInfo: { clientId: device.uniqueId(), isOnline: true, osType: "android" },
      content: { timestamp, category, type },
      appInfo: { type: AppType.DEFAULT, bleSdkVersion: "2.165.0", nfcSdkVersion: "1.7.3" },
    },
  ]);
});

test("the cloud has one name for all iPhones", async () => {
  const phone = { ...device };
  Object.assign(device, { os: "ios", product: "iPhone14,6" });
  await firstValueFrom(behaviorTrackingClient.track([event]));
  Object.assign(device, phone);
  expect(backend.world.trackedEvents).toMatchObject([{ clientInfo: { productName: "iphone" } }]);
});

test("without a login tools are reported by signature, and nothing goes out as a token", async () => {
  ConnectivityModule.logout();
  await firstValueFrom(iot.upload([report]));
  expect(await firstValueFrom(api.checkServiceCrewPermission())).toBeNull();
  expect(await firstValueFrom(api.getLockDisabledTools())).toBeUndefined();
  const [upload, ...others] = await calls();
  expect(upload).toMatchObject({ method: "PATCH", headers: signature, status: 200 });
  for (const { headers, status } of [upload!, ...others].slice(1)) {
    expect(status).toBe(401);
    expect(headers).not.toHaveProperty("authorization");
    expect(headers).not.toHaveProperty("signature");
  }
});

/** The result of a request after ten seconds. */
async function tenSecondsLater<Answer>(question: Observable<Answer>): Promise<Answer> {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const answer = firstValueFrom(question);
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  return answer;
}

test("a member who stays longer than the token lasts gets a new one, and no call waits long for that", async () => {
  const renewed = issueTokens(backend.world, member()).accessToken;
  let renew = (_token: string) => {};
  options.freshToken = () => new Promise<string>((resolve) => (renew = resolve));
  onTestFinished(() => {
    delete options.freshToken;
  });
  ConnectivityModule.login({ token: "run out" });
  expect(await tenSecondsLater(api.getLockDisabledTools())).toBeUndefined();
  expect(await calls()).toEqual([]);

  const tools = firstValueFrom(api.getLockDisabledTools());
  renew(renewed);
  expect(await tools).toEqual([{ ptId }]);
  const upload = firstValueFrom(iot.upload([report]));
  renew(renewed);
  await upload;
  expect((await calls()).map(({ headers }) => headers["authorization"])).toEqual([
    `Bearer ${renewed}`,
    `Bearer ${renewed}`,
  ]);
});

test("each refused record says why, and the others are kept", async () => {
  const upload = "/iot/*/power-tool/report";
  const wrong = [{ code: "TIME", content: "The time is missing" }];
  await script({ method: "POST", path: upload, messages: [[], wrong] });
  const reports = [report, { ...report, serialNumber: "123000001" }, { ...report, ptId }];
  const results = await firstValueFrom(iot.upload(reports));
  expect(results.map(({ messages }) => messages?.map(({ code }) => code))).toEqual([
    [],
    ["TIME"],
    ["REFUSED"],
  ]);
  expect(backend.world.toolReports).toHaveLength(1);

  const track = "/iot/*/tracking/event";
  await script({ method: "POST", path: track, status: 400, body: { error: "wrong" } });
  expect(await firstValueFrom(behaviorTrackingClient.track([event]))).toEqual([
    { data: event, messages: [{ code: "ERROR: 9999", content: '{"error":"wrong"}' }] },
  ]);
  expect(await lastValueFrom(behaviorTrackingClient.track([]).pipe(toArray()))).toEqual([]);
});

test.each(["/power-tool/report", "/power-tool/records/dates"])(
  "a failure of %s is told",
  async (path) => {
    await script({
      method: path.endsWith("report") ? "POST" : "GET",
      path: `/iot/*${path}`,
      status: 500,
    });
    const ask = path.endsWith("report") ? iot.upload([report]) : api.getJournalRecords(ptId, uuid);
    expect(await outcome(ask)).toMatchObject({ name: "CloudRefusal", status: 500 });
  },
);

test("an answer from something in between does not count as a success", async () => {
  for (const path of ["power-tool/report", "tracking/event"])
    await script({ method: "POST", path: `/iot/*/${path}`, body: { welcome: "to our network" } });
  const upload = [iot.upload([report]), behaviorTrackingClient.track([event])];
  for (const answer of upload)
    expect(await outcome(answer)).toMatchObject({ name: "NoReplyFailure" });
});

test("a cloud that answers otherwise, or not in time, is not ready", async () => {
  const path = "/iot/*/actuator/health/readiness";
  await script({ method: "GET", path, status: 204, body: "" });
  expect(await firstValueFrom(api.getServiceStatus())).toBe(false);
  await script({ method: "GET", path, delayMs: 20_000 });
  expect(await tenSecondsLater(api.getServiceStatus())).toBe(false);
});

test("a change of country counts from the next call on", async () => {
  const asked = async (country: string) => {
    ConnectivityModule.setCountry(country);
    const ready = await firstValueFrom(api.getServiceStatus());
    await firstValueFrom(behaviorTrackingClient.track([event]));
    const paths = (await calls()).map(({ path, status }) => `${path.split("/")[2]} ${status}`);
    await fetch(`${backend.url}/desk/reset`, { method: "POST" });
    return [ready, ...paths];
  };
  expect(await asked("PL")).toEqual([true, "production-ree 200", "production-ree 200"]);
  expect(await asked("CN")).toEqual([true, "production-cn 200", "production-cn 200"]);
  // Requests that were made before stay with their country.
  ConnectivityModule.setCountry("IN");
  const records = firstValueFrom(api.getServiceRecords(ptId));
  ConnectivityModule.setCountry("CN");
  expect(await records).toEqual([]);
  await fetch(`${backend.url}/desk/reset`, { method: "POST" });
  // A country without a cloud of its own: only tracking events are sent.
  expect(await asked("KE")).toEqual([false, "development-rap 200"]);
  expect(await outcome(iot.upload([report]))).toBeInstanceOf(Error);
  expect(await outcome(encrypt("1"))).toBeInstanceOf(Error);
});

test("another country's key and an open ptId are refused, and the desk says so", async () => {
  const ask = (place: string, headers: Record<string, string>) =>
    fetch(`${backend.url}/iot/${place}/power-tool/service-records`, { headers });
  const time = await firstValueFrom(encrypt(String(Date.now())));
  await ask("production-rap", { signature: time, ptId: report.ptId });
  await ask("production-cn", { signature: time, ptId: report.ptId });
  await ask("production-rap", { signature: time, ptId });
  expect((await calls()).map(({ status, reason }) => [status, reason])).toEqual([
    [200, undefined],
    [401, "The signature was not made with the key of this address."],
    [400, "The ptId was not encrypted with the key of this address."],
  ]);
});
