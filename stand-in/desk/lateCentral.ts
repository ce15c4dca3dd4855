import type { Central, Subscription } from "#/platform/bluetooth/contract";

/** Forwards all calls, in their order, to a radio that loads with the first one. */
export function lateCentral(radio: () => Promise<Central>): Central {
  const listen = (begin: (central: Central) => Subscription): Subscription => {
    const begun = radio().then(begin);
    return {
      remove: () =>
        void begun.then((subscription) => {
          subscription.remove();
        }),
    };
  };
  return {
    state: async () => (await radio()).state(),
    onStateChange: (...wanted) => listen((central) => central.onStateChange(...wanted)),
    startDeviceScan: async (...wanted) => (await radio()).startDeviceScan(...wanted),
    stopDeviceScan: async () => (await radio()).stopDeviceScan(),
    connectToDevice: async (...wanted) => (await radio()).connectToDevice(...wanted),
    cancelDeviceConnection: async (id) => (await radio()).cancelDeviceConnection(id),
    isDeviceConnected: async (id) => (await radio()).isDeviceConnected(id),
    onDeviceDisconnected: (...wanted) =>
      listen((central) => central.onDeviceDisconnected(...wanted)),
    readRSSIForDevice: async (id) => (await radio()).readRSSIForDevice(id),
    discoverAllServicesAndCharacteristicsForDevice: async (id) =>
      (await radio()).discoverAllServicesAndCharacteristicsForDevice(id),
    characteristicsForDevice: async (...wanted) =>
      (await radio()).characteristicsForDevice(...wanted),
    writeCharacteristicWithResponseForDevice: async (...wanted) =>
      (await radio()).writeCharacteristicWithResponseForDevice(...wanted),
    writeCharacteristicWithoutResponseForDevice: async (...wanted) =>
      (await radio()).writeCharacteristicWithoutResponseForDevice(...wanted),
    monitorCharacteristicForDevice: (...wanted) =>
      listen((central) => central.monitorCharacteristicForDevice(...wanted)),
  };
}
