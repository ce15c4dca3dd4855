import type { Characteristic, Device, State } from "react-native-ble-plx";

/**
 * The part of the Bluetooth library that the app uses: on an Android phone the library's own manager, in the browser a
 * virtual one. Frames and advertisements are base64 texts. On an iPhone the first call shows the permission dialog for
 * Bluetooth; only `onStateChange` does not.
 */
export interface Central {
  /** On an iPhone it resolves once the member has answered the permission dialog; "Unauthorized" means no. */
  state(): Promise<RadioState>;
  onStateChange(listener: (state: RadioState) => void, emitCurrentState?: boolean): Subscription;

  startDeviceScan(
    services: string[] | null,
    options: { scanMode?: number } | null,
    found: (error: RadioError | null, device: BleDevice | null) => void,
  ): Promise<void>;
  stopDeviceScan(): Promise<void>;

  connectToDevice(
    id: string,
    options?: { requestMTU?: number; timeout?: number },
  ): Promise<BleDevice>;
  /** Also ends a connection that is still being made. */
  cancelDeviceConnection(id: string): Promise<BleDevice>;
  isDeviceConnected(id: string): Promise<boolean>;
  onDeviceDisconnected(
    id: string,
    gone: (error: RadioError | null, device: BleDevice | null) => void,
  ): Subscription;
  readRSSIForDevice(id: string): Promise<BleDevice>;

  discoverAllServicesAndCharacteristicsForDevice(id: string): Promise<BleDevice>;
  characteristicsForDevice(id: string, service: string): Promise<BleCharacteristic[]>;
  writeCharacteristicWithResponseForDevice(
    id: string,
    service: string,
    characteristic: string,
    base64: string,
  ): Promise<{ value: string | null }>;
  writeCharacteristicWithoutResponseForDevice(
    id: string,
    service: string,
    characteristic: string,
    base64: string,
  ): Promise<{ value: string | null }>;
  monitorCharacteristicForDevice(
    id: string,
    service: string,
    characteristic: string,
    heard: (error: RadioError | null, changed: { value: string | null } | null) => void,
  ): Subscription;
}

export type RadioState = `${State}`;
export type BleDevice = Pick<
  Device,
  "id" | "name" | "rssi" | "mtu" | "manufacturerData" | "serviceUUIDs"
>;
export type BleCharacteristic = Pick<
  Characteristic,
  "uuid" | "isWritableWithResponse" | "isWritableWithoutResponse"
>;
export interface Subscription {
  remove(): void;
}

/** What the library rejects with. Tell failures apart by the code, not by the message. */
export interface RadioError extends Error {
  errorCode: number;
  /** What the phone itself says. */
  reason?: string | null;
}

/** Scans without pauses. The library's default mode scans for half a second in five. */
export const lowLatencyScan = 2;

/**
 * Android lets an app start five scans within 30 seconds. The library refuses the next one with a code that stands only
 * in the reason.
 */
export const tooManyScans = "code 2147483646";

/** The library's error codes that the app handles. */
export const radioErrorCodes = {
  operationCancelled: 2,
  operationTimedOut: 3,
  unsupported: 100,
  unauthorized: 101,
  poweredOff: 102,
  unknownState: 103,
  resetting: 104,
  deviceDisconnected: 201,
  deviceNotConnected: 205,
} as const;
