import { beforeEach, expect, test, vi } from "vitest";

/** The library's manager on an iPhone, which shows the permission dialog as soon as it is created. */
const phone = vi.hoisted(() => ({
  managers: 0,
  state: "Unknown",
  listeners: new Set<(state: string) => void>(),
  scans: [] as unknown[],
  report: (_error: null, _device: object) => {},
  become(state: string) {
    phone.state = state;
    for (const listener of phone.listeners) listener(state);
  },
}));

vi.mock("react-native-ble-plx", () => ({
  BleManager: class {
    constructor() {
      phone.managers++;
    }
    onStateChange(listener: (state: string) => void, emitCurrentState?: boolean) {
      phone.listeners.add(listener);
      if (emitCurrentState) void Promise.resolve().then(() => listener(phone.state));
      return { remove: () => phone.listeners.delete(listener) };
    }
    startDeviceScan(services: unknown, options: unknown, found: typeof phone.report) {
      phone.scans.push([services, options]);
      phone.report = found;
      return Promise.resolve();
    }
  },
}));

beforeEach(() => {
  vi.resetModules();
  phone.managers = 0;
  phone.state = "Unknown";
  phone.listeners.clear();
});
const aMoment = () => new Promise((resolve) => setTimeout(resolve));

test("an iPhone asks for the Bluetooth permission on first use, and then reports the radio's state", async () => {
  const { central } = await import("./index.ios");
  const heard: string[] = [];
  central().onStateChange((state) => heard.push(state), true);
  central()
    .onStateChange((state) => heard.push(`${state} for nobody`), true)
    .remove();
  await aMoment();
  expect(phone.managers).toBe(0);

  const told: string[] = [];
  void central()
    .state()
    .then((state) => told.push(state));
  await aMoment();
  expect(phone.managers).toBe(1);
  expect(told).toEqual([]);
  phone.become("Unauthorized");
  await aMoment();
  expect(told).toEqual(["Unauthorized"]);
  expect(await central().state()).toBe("Unauthorized");
  expect(heard).toEqual(["Unknown", "Unauthorized"]);
  expect(phone.managers).toBe(1);
});

test("an iPhone's scan reports every advertisement of a tool", async () => {
  const { central } = await import("./index.ios");
  await central().startDeviceScan(null, { scanMode: 2 }, () => {});
  expect(phone.scans).toEqual([[null, { scanMode: 2, allowDuplicates: true }]]);
});

test("a tool is reported with the data of both its advertisement and its scan response", async () => {
  const { central } = await import("./index.ios");
  const told: unknown[] = [];
  await central().startDeviceScan(null, null, (_error, device) => {
    const { id, rssi, manufacturerData, serviceUUIDs } = device!;
    told.push([id, rssi, manufacturerData, serviceUUIDs]);
  });
  const nothing = { manufacturerData: null, serviceUUIDs: null };
  phone.report(null, { ...nothing, id: "saw", rssi: 127, serviceUUIDs: ["service"] });
  phone.report(null, { ...nothing, id: "drill", rssi: -50, manufacturerData: "data" });
  phone.report(null, { ...nothing, id: "saw", rssi: -60, manufacturerData: "old" });
  phone.report(null, { ...nothing, id: "saw", rssi: 127, manufacturerData: "new" });
  phone.report(null, { ...nothing, id: "saw", rssi: -70, serviceUUIDs: ["service"] });
  expect(told).toEqual([
    ["saw", null, null, ["service"]],
    ["drill", -50, "data", null],
    ["saw", -60, "old", ["service"]],
    ["saw", -60, "new", ["service"]],
    ["saw", -70, "new", ["service"]],
  ]);
});
