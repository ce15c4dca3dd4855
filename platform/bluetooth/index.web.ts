import type { Central } from "./contract";

const refuse = () => Promise.reject(new Error("There is no Bluetooth radio."));
const listenInVain = () => ({ remove() {} });

/** Browsers have no Bluetooth that could reach the tools. */
const noRadio: Central = {
  state: () => Promise.resolve("Unsupported"),
  onStateChange(listener, emitCurrentState) {
    if (emitCurrentState) listener("Unsupported");
    return listenInVain();
  },
  startDeviceScan: refuse,
  stopDeviceScan: () => Promise.resolve(),
  connectToDevice: refuse,
  cancelDeviceConnection: refuse,
  isDeviceConnected: () => Promise.resolve(false),
  onDeviceDisconnected: listenInVain,
  readRSSIForDevice: refuse,
  discoverAllServicesAndCharacteristicsForDevice: refuse,
  characteristicsForDevice: refuse,
  writeCharacteristicWithResponseForDevice: refuse,
  writeCharacteristicWithoutResponseForDevice: refuse,
  monitorCharacteristicForDevice: listenInVain,
};

let radio = noRadio;

/** The browser's entry file plugs in a radio that reaches tools. */
export function plugInCentral(plugged: Central): void {
  radio = plugged;
}

export function central(): Central {
  return radio;
}
