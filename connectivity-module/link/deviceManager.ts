import { central as phoneCentral } from "#/platform/bluetooth";
import {
  type Central,
  lowLatencyScan,
  radioErrorCodes,
  type RadioError,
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

/** The phone's Bluetooth adapter: what state it is in and what it sees. */
export class PTDeviceManager {
  /** The phone makes one connection at a time. */
  private readonly connecting = new SerialQueue();
  private newestScan: object | undefined;

  constructor(
    eventEmitter: SDKEventEmitter,
    private readonly central: () => Central = phoneCentral,
  ) {
    // Nobody asks for the first state, so it is told once the caller has had time to listen.
    setTimeout(() => {
      this.central().onStateChange((state) => eventEmitter.emit("BLE_STATE_CHANGED", state), true);
    });
  }

  startScan(found: (device: Peripheral) => void, failed: (error: Error) => void): void {
    const scan = {};
    this.newestScan = scan;
    const report = (error: RadioError) => {
      // A scan that was ended may fail late, and must not take the next one with it.
      if (this.newestScan !== scan) return;
      // The library goes on listening for a scan that has failed, and would report the next one's finds twice.
      this.stopScan().catch((failure: Error) =>
        Logger.debug(`No scan to stop: ${failure.message}`),
      );
      const state = statesByCode.get(error.errorCode);
      failed(state ? new BTStateInvalid(state) : error);
    };
    const central = this.central();
    central
      .startDeviceScan(null, { scanMode: lowLatencyScan }, (error, device) => {
        if (error) report(error);
        else if (device) found(new Peripheral(central, device, this.connecting));
      })
      .catch(report);
  }

  stopScan(): Promise<void> {
    return this.central().stopDeviceScan();
  }
}
