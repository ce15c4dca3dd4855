import { BleManager } from "react-native-ble-plx";

import type { BleDevice, Central, RadioState } from "./contract";

/** Created by the first call that needs the radio, because the phone then asks whether the app may use Bluetooth. */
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

/** What an iPhone reports when it has not measured the signal. */
const unmeasured = 127;
const signalOf = ({ rssi }: BleDevice) => (rssi === unmeasured ? null : rssi);

type Found = Parameters<Central["startDeviceScan"]>[2];

/**
 * An iPhone reports a device's advertisement and its scan response separately, an Android phone as one. The app needs
 * both, for a tool's service and its data.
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
        // The member has not answered the permission dialog yet.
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

  // Report each device repeatedly: otherwise a tool that is still advertising looks gone.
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
