import { action } from "./action";
import type { PowerToolData } from "./tool/record";

export interface ScanState {
  /** How many ask for it. Tools are looked for while it is above 0. */
  scanCounter: number;
  /** The last failure, until the member has seen it. */
  error: string | null;
}

export const scanActions = {
  startScan: () => action("SCAN_DEVICES_START"),
  stopScan: () => action("SCAN_DEVICES_STOP"),
  /** Off and on again. */
  restartScan: () => action("SCAN_DEVICES_RESTART"),
  scanDevicesFoundDevice: (device: PowerToolData) =>
    action("SCAN_DEVICES_FOUND_DEVICE", { device }),
  scanOnError: (error: string) => action("SCAN_DEVICES_ON_ERROR", { error }),
  clearScanError: () => action("SCAN_DEVICES_CLEAR_ERROR"),
};
