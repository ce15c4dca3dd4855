import { BleManager } from "react-native-ble-plx";

import type { BleDevice, Central, RadioState } from "./contract";

/** Begins with the first call that needs the radio: the phone then asks its owner whether the app may use it. */
let manager: BleManager | undefined;
let begin: (manager: BleManager) => void;
const begun = new Promise<BleManager>((resolve) => {
  begin = resolve;
});

function radio(): BleManager {
  if (!manager) {
    manager = new BleManager();
    begin(manager);
  }
  return manager;
}

/** What an iPhone says in place of a signal that it has not measured. */
const unmeasured = 127;
const signalOf = ({ rssi }: BleDevice) => (rssi === unmeasured ? null : rssi);

type Found = Parameters<Central["startDeviceScan"]>[2];

/**
 * An iPhone reports a device's advertisement and its answer to the scan one by one. Tools need both for their service and
 * their data, and an Android phone reports them as one.
 */
function withBothHalves(found: Found): Found {
  const seen = new Map<string, BleDevice>();
  return (error, device) => {
    if (!device) {
      found(error, null);
      return;
    }
    const { id, name, mtu } = device;
    const before = seen.get(id);
    const whole: BleDevice = {
      id,
      name,
      mtu,
      rssi: signalOf(device) ?? before?.rssi ?? null,
      manufacturerData: device.manufacturerData ?? before?.manufacturerData ?? null,
      serviceUUIDs: device.serviceUUIDs ?? before?.serviceUUIDs ?? null,
    };
    seen.set(id, whole);
    found(error, whole);
  };
}

const phone: Central = {
  state: () =>
    new Promise<RadioState>((resolve) => {
      const subscription = radio().onStateChange((state) => {
        // The phone's owner has still to answer.
        if (state === "Unknown") return;
        subscription.remove();
        resolve(state);
      }, true);
    }),
  onStateChange(listener, emitCurrentState) {
    let isOver = false;
    let end = () => {
      isOver = true;
    };
    void begun.then((started) => {
      if (isOver) return;
      const subscription = started.onStateChange(listener, emitCurrentState);
      end = () => subscription.remove();
    });
    return { remove: () => end() };
  },

  // Otherwise each device is reported once, and a tool that goes on calling looks gone.
  startDeviceScan: (services, options, found) =>
    radio().startDeviceScan(services, { ...options, allowDuplicates: true }, withBothHalves(found)),
  stopDeviceScan: () => radio().stopDeviceScan(),

  connectToDevice: (...call) => radio().connectToDevice(...call),
  cancelDeviceConnection: (...call) => radio().cancelDeviceConnection(...call),
  isDeviceConnected: (...call) => radio().isDeviceConnected(...call),
  onDeviceDisconnected: (...call) => radio().onDeviceDisconnected(...call),
  async readRSSIForDevice(...call) {
    const device = await radio().readRSSIForDevice(...call);
    return { ...device, rssi: signalOf(device) };
  },

  discoverAllServicesAndCharacteristicsForDevice: (...call) =>
    radio().discoverAllServicesAndCharacteristicsForDevice(...call),
  characteristicsForDevice: (...call) => radio().characteristicsForDevice(...call),
  writeCharacteristicWithResponseForDevice: (...call) =>
    radio().writeCharacteristicWithResponseForDevice(...call),
  writeCharacteristicWithoutResponseForDevice: (...call) =>
    radio().writeCharacteristicWithoutResponseForDevice(...call),
  monitorCharacteristicForDevice: (...call) => radio().monitorCharacteristicForDevice(...call),
};

export const central = (): Central => phone;
