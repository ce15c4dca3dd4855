import { central as phoneCentral } from "../../platform/bluetooth";
import type { Central, RadioError, RadioState } from "../../platform/bluetooth/contract";
import { BTStateInvalid } from "../vocabulary/errors";
import { Peripheral } from "./peripheral";
import type { SDKEventEmitter } from "./sdkEventEmitter";

/** The phone's Bluetooth adapter: what state it is in and what it sees. */
export class PTDeviceManager {
  private state: RadioState = "Unknown";

  constructor(
    eventEmitter: SDKEventEmitter,
    private readonly central: () => Central = phoneCentral,
  ) {
    // Nobody asks for the first state, so it is told once the caller has had time to listen.
    setTimeout(() => {
      this.central().onStateChange((state) => {
        this.state = state;
        eventEmitter.emit("BLE_STATE_CHANGED", state);
      }, true);
    });
  }

  startScan(found: (device: Peripheral) => void, failed: (error: Error) => void): void {
    const report = (error: RadioError) =>
      failed(
        this.state === "PoweredOn" || this.state === "Unknown"
          ? error
          : new BTStateInvalid(this.state),
      );
    const central = this.central();
    central
      .startDeviceScan(null, null, (error, device) => {
        if (error) report(error);
        else if (device) found(new Peripheral(central, device));
      })
      .catch(report);
  }

  stopScan(): Promise<void> {
    return this.central().stopDeviceScan();
  }
}
