import { appState } from "#/platform/appState";
import { central as phoneCentral } from "#/platform/bluetooth";
import {
  type Central,
  lowLatencyScan,
  radioErrorCodes,
  type RadioError,
  tooManyScans,
} from "#/platform/bluetooth/contract";

import { BTStateInvalid } from "../vocabulary/errors";
import type { BleState } from "../vocabulary/tools";
import { Logger } from "./logger";
import { Peripheral } from "./peripheral";
import type { SDKEventEmitter } from "./sdkEventEmitter";
import { SerialQueue } from "./serialQueue";

/** States of the adapter that an error tells. */
const statesByCode = new Map<number, BleState>([
  [radioErrorCodes.unsupported, "Unsupported"],
  [radioErrorCodes.unauthorized, "Unauthorized"],
  [radioErrorCodes.poweredOff, "PoweredOff"],
  [radioErrorCodes.unknownState, "Unknown"],
  [radioErrorCodes.resetting, "Resetting"],
]);

/**
 * Android lets an app start five scans within 30 seconds, but members come and go faster. So a scan lasts at least this
 * long, and whoever asks for one meanwhile gets it.
 */
const leastScanMs = 10_000;
/**
 * Android pauses a scan after ten minutes, so it is restarted earlier. The pause can't be detected, as a paused scan
 * may still report the devices that other apps look for.
 */
const longestScanMs = 300_000;

interface ScanListener {
  found(device: Peripheral): void;
  failed(error: Error): void;
}

/** A scan of the phone, which is checked every `leastScanMs`. */
interface Scan {
  startedAt: number;
  /** "starting" until the phone's consent, "young" until the first check. */
  age: "starting" | "young" | "old";
  /** Whether it has found any device since the last check. */
  hasFound: boolean;
  checks: ReturnType<typeof setInterval>;
}

/** The phone's Bluetooth adapter: what state it is in and what it sees. */
export class PTDeviceManager {
  /** The phone makes one connection at a time. */
  private readonly connecting = new SerialQueue();
  private listener: ScanListener | undefined;
  private scan: Scan | undefined;

  constructor(
    eventEmitter: SDKEventEmitter,
    private readonly central: () => Central = phoneCentral,
  ) {
    // Nobody asks for the first state, so it is told once the caller has had time to listen.
    setTimeout(() => {
      this.central().onStateChange((state) => eventEmitter.emit("BLE_STATE_CHANGED", state), true);
    });
    // Android stops the app's timers while nobody looks at it, so that no check would end the scan.
    appState.watch((state) => {
      if (state === "background") this.end();
      else if (this.listener && !this.scan) this.begin();
    });
  }

  startScan(found: ScanListener["found"], failed: ScanListener["failed"]): void {
    this.listener = { found, failed };
    // A scan that is still starting may be refused for a reason that no longer exists, so it is started again.
    if (this.scan?.age !== "young") this.begin();
  }

  stopScan(): void {
    this.listener = undefined;
    if (this.scan?.age === "old") this.end();
  }

  private begin(): void {
    this.end();
    const central = this.central();
    const scan: Scan = {
      startedAt: performance.now(),
      age: "starting",
      hasFound: false,
      checks: setInterval(() => this.check(scan), leastScanMs),
    };
    this.scan = scan;
    const report = (error: RadioError) => {
      // A scan that was ended may fail late, and must not take the next one with it.
      if (this.scan !== scan) return;
      // The next check restarts a scan that has found nothing.
      if (error.reason?.includes(tooManyScans)) return;
      // The library goes on listening for a scan that has failed, and would report the next one's finds twice.
      this.end();
      const state = statesByCode.get(error.errorCode);
      const { listener } = this;
      this.listener = undefined;
      listener?.failed(state ? new BTStateInvalid(state) : error);
    };
    central
      .startDeviceScan(null, { scanMode: lowLatencyScan }, (error, device) => {
        if (error) report(error);
        if (!device) return;
        scan.hasFound = true;
        this.listener?.found(new Peripheral(central, device, this.connecting));
      })
      .then(() => {
        scan.age = "young";
      })
      .catch(report);
  }

  private check(scan: Scan): void {
    if (!this.listener) this.end();
    // Android can refuse a start without a word.
    else if (!scan.hasFound || performance.now() - scan.startedAt >= longestScanMs) this.begin();
    scan.age = "old";
    scan.hasFound = false;
  }

  private end(): void {
    if (!this.scan) return;
    clearInterval(this.scan.checks);
    this.scan = undefined;
    this.central()
      .stopDeviceScan()
      .catch((error: Error) => Logger.warn("The scan could not be stopped", error));
  }
}
