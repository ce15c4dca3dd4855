import { BleManager } from "react-native-ble-plx";

import type { Central, RadioState } from "./contract";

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
    radio().startDeviceScan(services, { ...options, allowDuplicates: true }, found),
  stopDeviceScan: () => radio().stopDeviceScan(),

  connectToDevice: (...call) => radio().connectToDevice(...call),
  cancelDeviceConnection: (...call) => radio().cancelDeviceConnection(...call),
  isDeviceConnected: (...call) => radio().isDeviceConnected(...call),
  onDeviceDisconnected: (...call) => radio().onDeviceDisconnected(...call),
  readRSSIForDevice: (...call) => radio().readRSSIForDevice(...call),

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
