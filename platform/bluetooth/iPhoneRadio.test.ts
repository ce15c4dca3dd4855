import { beforeEach, expect, test, vi } from "vitest";

/** The library's manager on an iPhone, which asks for Bluetooth as soon as it exists. */
const phone = vi.hoisted(() => ({
  managers: 0,
  state: "Unknown",
  listeners: new Set<(state: string) => void>(),
  scans: [] as unknown[],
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
    startDeviceScan(...scan: unknown[]) {
      phone.scans.push(scan.slice(0, 2));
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

test("an iPhone asks for Bluetooth when somebody needs the radio, and tells its state once it is answered", async () => {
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

test("an iPhone's scan reports a tool each time that it calls", async () => {
  const { central } = await import("./index.ios");
  await central().startDeviceScan(null, { scanMode: 2 }, () => {});
  expect(phone.scans).toEqual([[null, { scanMode: 2, allowDuplicates: true }]]);
});
