import { fromBase64, toBase64 } from "#/platform/base64";
import type {
  BleCharacteristic,
  BleDevice,
  Central,
  RadioError,
  Subscription,
} from "#/platform/bluetooth/contract";

import type { ConnectionOptions } from "../vocabulary/tools";
import { Logger } from "./logger";
import type { SerialQueue } from "./serialQueue";

/** What an advertisement tells before any connection. */
export type Advertisement = Pick<BleDevice, "id" | "serviceUUIDs" | "manufacturerData"> &
  Partial<Pick<BleDevice, "rssi">>;

const closingStepMs = 50;
/** The phone may first have to finish the connection of another tool. */
const longestClosingMs = 15_000;

/** One device nearby, as the phone sees it. */
export class Peripheral {
  readonly id: string;
  /** Signal strength in dBm as last seen. */
  readonly rssi: number | undefined;
  private mtu = 23;

  constructor(
    private readonly central: Central,
    readonly advertisement: Advertisement,
    private readonly connecting: SerialQueue,
  ) {
    this.id = advertisement.id;
    this.rssi = advertisement.rssi ?? undefined;
  }

  /**
   * Devices are connected one at a time. The time-out starts only with this device's turn, so that a device that
   * doesn't answer can't use up the time of the next one.
   */
  async connect(options: ConnectionOptions): Promise<void> {
    const connect = () => this.central.connectToDevice(this.id, options);
    this.mtu = (await this.connecting.run(connect)).mtu;
  }

  isConnected(): Promise<boolean> {
    return this.central.isDeviceConnected(this.id);
  }

  /**
   * Resolves when the connection is really closed. After a cancel the phone counts it as open for a moment longer, and
   * would refuse a new one.
   */
  async closeLink(): Promise<void> {
    await this.central
      .cancelDeviceConnection(this.id)
      .catch((error: Error) => Logger.debug(`No link to ${this.id} to cancel: ${error.message}`));
    for (let waited = 0; waited < longestClosingMs; waited += closingStepMs) {
      if (!(await this.isConnected())) return;
      await new Promise((resolve) => setTimeout(resolve, closingStepMs));
    }
    Logger.warn(`The link to ${this.id} does not close`);
  }

  onDisconnected(gone: (error: RadioError | null) => void): Subscription {
    return this.central.onDeviceDisconnected(this.id, gone);
  }

  async readRSSI(): Promise<number | undefined> {
    return (await this.central.readRSSIForDevice(this.id)).rssi ?? undefined;
  }

  async discoverAllServicesAndCharacteristics(): Promise<void> {
    // An iPhone settles the size of packets by itself, and only after it has connected.
    this.mtu = (await this.central.discoverAllServicesAndCharacteristicsForDevice(this.id)).mtu;
  }

  async characteristicsOf(service: string): Promise<Characteristic[]> {
    const found = await this.central.characteristicsForDevice(this.id, service);
    return found.map(
      (characteristic) =>
        new Characteristic(this.central, this.id, service, characteristic, this.mtu),
    );
  }
}

export class Characteristic {
  readonly uuid: string;
  readonly isWriteable: boolean;
  /** Payload bytes of one packet. The Bluetooth header takes three bytes. */
  readonly packetLength: number;

  constructor(
    private readonly central: Central,
    private readonly deviceId: string,
    private readonly service: string,
    private readonly found: BleCharacteristic,
    mtu: number,
  ) {
    this.uuid = found.uuid;
    this.isWriteable = found.isWritableWithResponse || found.isWritableWithoutResponse;
    this.packetLength = mtu - 3;
  }

  async write(bytes: Uint8Array): Promise<void> {
    const text = toBase64(bytes);
    if (this.found.isWritableWithResponse) {
      await this.central.writeCharacteristicWithResponseForDevice(
        this.deviceId,
        this.service,
        this.uuid,
        text,
      );
    } else {
      await this.central.writeCharacteristicWithoutResponseForDevice(
        this.deviceId,
        this.service,
        this.uuid,
        text,
      );
    }
  }

  monitor(heard: (bytes: Uint8Array) => void, failed: (error: RadioError) => void): Subscription {
    return this.central.monitorCharacteristicForDevice(
      this.deviceId,
      this.service,
      this.uuid,
      (error, changed) => {
        if (error) failed(error);
        else if (changed?.value) heard(fromBase64(changed.value));
      },
    );
  }
}
