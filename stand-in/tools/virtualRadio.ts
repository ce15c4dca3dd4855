import { fromBase64, toBase64 } from "#/platform/base64";
import {
  type BleCharacteristic,
  type BleDevice,
  type Central,
  type RadioError,
  radioErrorCodes,
  type RadioState,
  type Subscription,
  tooManyScans,
} from "#/platform/bluetooth/contract";

/** A device within reach of the virtual radio: what it advertises, and how it handles its characteristics. */
export interface VirtualDevice {
  readonly id: string;
  readonly name: string;
  readonly rssi: number;
  /** Undefined while the device does not advertise. */
  advertise(): { serviceUUIDs: string[]; manufacturerData: Uint8Array } | undefined;
  /** False while the device accepts no connection. */
  answersConnection(): boolean;
  readonly services: Readonly<Record<string, readonly BleCharacteristic[]>>;
  connected(link: VirtualLink): void;
  disconnected(): void;
  /** The phone has subscribed. Anything sent earlier is lost. */
  subscribed(characteristic: string): void;
  written(characteristic: string, bytes: Uint8Array): void;
}

/** The device's end of a connection. */
export interface VirtualLink {
  /** The maximum length of a packet: the device splits longer frames itself. */
  readonly packetLength: number;
  notify(characteristic: string, packet: Uint8Array): void;
  drop(): void;
}

type Heard = Parameters<Central["monitorCharacteristicForDevice"]>[3];
type Gone = Parameters<Central["onDeviceDisconnected"]>[1];
type Found = Parameters<Central["startDeviceScan"]>[2];

interface Connection {
  mtu: number;
  monitors: Map<string, Set<Heard>>;
}

/** How often to check which devices are due to advertise. */
const lookEveryMs = 20;
const packetMs = 2;
const defaultMtu = 23;
/** How long a closed connection still counts as open. */
const closingMs = 30;
/** So many scans may start within this time, as on an Android phone. */
const mostScans = 5;
const scansWithinMs = 30_000;

/**
 * Bluetooth without a phone: the contract of the real library, over devices that exist only in memory. It also has the
 * library's quirks: it makes one connection at a time, counts a connection as open for a moment after its end, and
 * keeps calling the listeners of a scan that was not stopped.
 */
export class VirtualRadio implements Central {
  /** How often each device advertises. */
  advertisingIntervalMs = 400;
  private radioState: RadioState = "PoweredOn";
  private readonly devices = new Map<string, VirtualDevice>();
  private readonly connections = new Map<string, Connection>();
  /** The first one is being made, and the others wait for it. */
  private readonly connecting = new Map<string, (error: RadioError) => void>();
  private readonly closing = new Set<string>();
  private readonly stateListeners = new Set<(state: RadioState) => void>();
  private readonly goneListeners = new Map<string, Set<Gone>>();
  private scan: ReturnType<typeof setInterval> | undefined;
  private readonly scanListeners = new Set<Found>();
  private newestScanListener: Found | undefined;
  private nextScanFails = false;
  private scanStarts: number[] = [];

  add(device: VirtualDevice): void {
    this.devices.set(device.id, device);
  }

  /** The number of all listeners on devices: a test that finds any after the last connection has found a leak. */
  get listenerCount(): number {
    return [this.scanListeners, ...this.goneListeners.values()].reduce(
      (sum, listeners) => sum + listeners.size,
      0,
    );
  }

  /** Sets the Bluetooth switch in the phone's settings. */
  switch(state: RadioState): void {
    if (state === this.radioState) return;
    this.radioState = state;
    for (const listener of this.stateListeners) listener(state);
    if (state === "PoweredOn") return;
    const wasScanning = this.scan !== undefined;
    this.endScan();
    if (wasScanning) this.tellScanners(this.offError(), null);
    for (const refuse of this.connecting.values()) refuse(this.offError());
    for (const id of this.connections.keys())
      this.disconnect(id, radioError(radioErrorCodes.poweredOff, "Bluetooth is off"));
  }

  /** Makes the current scan fail, or else the next one. */
  failScan(): void {
    this.nextScanFails = this.scan === undefined;
    if (this.nextScanFails) return;
    this.endScan();
    this.tellScanners(scanFailed(), null);
  }

  state(): Promise<RadioState> {
    return Promise.resolve(this.radioState);
  }

  onStateChange(listener: (state: RadioState) => void, emitCurrentState = false): Subscription {
    this.stateListeners.add(listener);
    if (emitCurrentState) listener(this.radioState);
    return { remove: () => this.stateListeners.delete(listener) };
  }

  startDeviceScan(...[services, , found]: Parameters<Central["startDeviceScan"]>): Promise<void> {
    this.endScan();
    this.scanListeners.add(found);
    this.newestScanListener = found;
    if (this.radioState !== "PoweredOn") return Promise.reject(this.offError());
    if (this.nextScanFails) {
      this.nextScanFails = false;
      return Promise.reject(scanFailed());
    }
    const now = performance.now();
    this.scanStarts = this.scanStarts.filter((at) => now - at < scansWithinMs);
    if (this.scanStarts.length === mostScans)
      return Promise.resolve().then(() => found(scanFailed(tooManyScans), null));
    this.scanStarts.push(now);
    const hear = (device: VirtualDevice) => {
      const seen = this.see(device);
      if (seen && (!services || services.some((service) => seen.serviceUUIDs?.includes(service))))
        this.tellScanners(null, seen);
    };
    // Spread the advertisements like real devices: all at once they would block the app for longer than a frame.
    let look = 0;
    const scan = setInterval(() => {
      const turns = this.advertisingIntervalMs / lookEveryMs;
      [...this.devices.values()].filter((_device, at) => at % turns === look % turns).forEach(hear);
      look++;
    }, lookEveryMs);
    this.scan = scan;
    return Promise.resolve();
  }

  stopDeviceScan(): Promise<void> {
    this.endScan();
    if (this.newestScanListener) this.scanListeners.delete(this.newestScanListener);
    return Promise.resolve();
  }

  async connectToDevice(
    id: string,
    options: { requestMTU?: number; timeout?: number } = {},
  ): Promise<BleDevice> {
    if (await this.isDeviceConnected(id)) await this.cancelDeviceConnection(id);
    return this.open(id, options);
  }

  private open(id: string, options: { requestMTU?: number; timeout?: number }): Promise<BleDevice> {
    return new Promise((resolve, reject) => {
      const device = this.devices.get(id);
      if (this.radioState !== "PoweredOn") throw this.offError();
      const end = (settle: () => void) => {
        clearTimeout(timer);
        clearInterval(knocking);
        this.connecting.delete(id);
        settle();
      };
      const refuse = (error: RadioError) => end(() => reject(error));
      const timer = setTimeout(
        () => refuse(radioError(radioErrorCodes.operationTimedOut, "Operation timed out")),
        options.timeout ?? 60_000,
      );
      const knock = () => {
        const [first] = this.connecting.keys();
        if (first !== id || !device?.answersConnection()) return;
        end(() => {
          const mtu = options.requestMTU ?? defaultMtu;
          this.connections.set(id, { mtu, monitors: new Map() });
          device.connected({
            packetLength: mtu - 3,
            notify: (characteristic, packet) => this.notify(id, characteristic, packet),
            drop: () => this.disconnect(id, null),
          });
          resolve(this.describe(device));
        });
      };
      const knocking = setInterval(knock, 20);
      this.connecting.set(id, refuse);
      setTimeout(knock, packetMs);
    });
  }

  cancelDeviceConnection(id: string): Promise<BleDevice> {
    const refuse = this.connecting.get(id);
    if (refuse) refuse(radioError(radioErrorCodes.operationCancelled, "Operation was cancelled"));
    else if (this.connections.has(id)) this.disconnect(id, null);
    else return Promise.reject(notConnected(id));
    return Promise.resolve(this.describe(this.devices.get(id)!));
  }

  isDeviceConnected(id: string): Promise<boolean> {
    return Promise.resolve(this.connections.has(id) || this.closing.has(id));
  }

  onDeviceDisconnected(id: string, gone: Gone): Subscription {
    const listeners = this.goneListeners.get(id) ?? new Set();
    this.goneListeners.set(id, listeners.add(gone));
    return { remove: () => listeners.delete(gone) };
  }

  async readRSSIForDevice(id: string): Promise<BleDevice> {
    return this.describe((await this.reach(id)).device);
  }

  async discoverAllServicesAndCharacteristicsForDevice(id: string): Promise<BleDevice> {
    return this.describe((await this.reach(id)).device);
  }

  async characteristicsForDevice(id: string, service: string): Promise<BleCharacteristic[]> {
    const found = (await this.reach(id)).device.services[service];
    if (!found) throw radioError(302, `Service ${service} not found`);
    return [...found];
  }

  async writeCharacteristicWithResponseForDevice(
    id: string,
    _service: string,
    characteristic: string,
    base64: string,
  ): Promise<{ value: string }> {
    const { device, connection } = await this.reach(id);
    const packet = fromBase64(base64);
    if (packet.length > connection.mtu - 3)
      throw radioError(401, `A packet of ${packet.length} bytes is too long`);
    device.written(characteristic, packet);
    return { value: base64 };
  }

  writeCharacteristicWithoutResponseForDevice(
    ...write: Parameters<Central["writeCharacteristicWithoutResponseForDevice"]>
  ): Promise<{ value: string }> {
    return this.writeCharacteristicWithResponseForDevice(...write);
  }

  monitorCharacteristicForDevice(
    id: string,
    _service: string,
    characteristic: string,
    heard: Heard,
  ): Subscription {
    const connection = this.connections.get(id);
    if (!connection) {
      setTimeout(() => heard(notConnected(id), null));
      return { remove() {} };
    }
    const monitors = connection.monitors.get(characteristic) ?? new Set();
    connection.monitors.set(characteristic, monitors.add(heard));
    setTimeout(
      () =>
        this.connections.get(id) === connection && this.devices.get(id)?.subscribed(characteristic),
    );
    return { remove: () => monitors.delete(heard) };
  }

  private see(device: VirtualDevice): BleDevice | undefined {
    const advertised = device.advertise();
    if (!advertised) return undefined;
    return {
      ...this.describe(device),
      serviceUUIDs: advertised.serviceUUIDs,
      manufacturerData: toBase64(advertised.manufacturerData),
    };
  }

  private describe({ id, name, rssi }: VirtualDevice): BleDevice {
    const mtu = this.connections.get(id)?.mtu ?? defaultMtu;
    return { id, name, rssi, mtu, manufacturerData: null, serviceUUIDs: null };
  }

  /** Every operation takes one exchange over the air, and the connection may be lost by then. */
  private async reach(id: string): Promise<{ device: VirtualDevice; connection: Connection }> {
    await new Promise((resolve) => setTimeout(resolve, packetMs));
    const device = this.devices.get(id);
    const connection = this.connections.get(id);
    if (!device || !connection) throw notConnected(id);
    return { device, connection };
  }

  private notify(id: string, characteristic: string, packet: Uint8Array): void {
    const connection = this.connections.get(id);
    setTimeout(() => {
      if (this.connections.get(id) !== connection) return;
      for (const heard of connection?.monitors.get(characteristic) ?? [])
        heard(null, { value: toBase64(packet) });
    }, packetMs);
  }

  private disconnect(id: string, reason: RadioError | null): void {
    const connection = this.connections.get(id);
    const device = this.devices.get(id);
    if (!connection || !device) return;
    this.connections.delete(id);
    this.closing.add(id);
    setTimeout(() => this.closing.delete(id), closingMs);
    device.disconnected();
    const lost = radioError(radioErrorCodes.deviceDisconnected, `Device ${id} was disconnected`);
    for (const monitors of connection.monitors.values())
      for (const heard of monitors) heard(lost, null);
    for (const gone of new Set(this.goneListeners.get(id))) gone(reason, this.describe(device));
  }

  private endScan(): void {
    clearInterval(this.scan);
    this.scan = undefined;
  }

  private tellScanners(...told: Parameters<Found>): void {
    for (const found of new Set(this.scanListeners)) found(...told);
  }

  private offError(): RadioError {
    return this.radioState === "Unauthorized"
      ? radioError(radioErrorCodes.unauthorized, "Device is not authorized to use Bluetooth")
      : radioError(radioErrorCodes.poweredOff, "Bluetooth is off");
  }
}

function notConnected(id: string): RadioError {
  return radioError(radioErrorCodes.deviceNotConnected, `Device ${id} is not connected`);
}

const scanFailed = (reason?: string) => radioError(600, "The scan could not go on", reason);

function radioError(errorCode: number, message: string, reason?: string): RadioError {
  return Object.assign(new Error(message), { errorCode, reason });
}
