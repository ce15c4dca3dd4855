import { action } from "./action";
import { sliceReducer } from "./reducers";
import type { ConnectivityRootState } from "./rootState";
import type { PowerToolData } from "./tool/record";

export interface ScanState {
  /** How many callers want a scan. It runs while this is above 0. */
  scanCounter: number;
  /** The last failure, until the member has seen it. */
  error: string | null;
}

export const scanActions = {
  startScan: () => action("SCAN_DEVICES_START"),
  stopScan: () => action("SCAN_DEVICES_STOP"),
  restartScan: () => action("SCAN_DEVICES_RESTART"),
  scanDevicesFoundDevice: (device: PowerToolData) =>
    action("SCAN_DEVICES_FOUND_DEVICE", { device }),
  scanOnError: (error: string) => action("SCAN_DEVICES_ON_ERROR", { error }),
  clearScanError: () => action("SCAN_DEVICES_CLEAR_ERROR"),
};

const withOneLess = (state: ScanState): ScanState => ({
  ...state,
  scanCounter: Math.max(0, state.scanCounter - 1),
});

export const scanReducer = sliceReducer<ScanState>(
  { scanCounter: 0, error: null },
  {
    SCAN_DEVICES_START: (state) => ({ ...state, scanCounter: state.scanCounter + 1 }),
    SCAN_DEVICES_STOP: withOneLess,
    SCAN_DEVICES_ON_ERROR: (state, { error }) => ({ ...withOneLess(state), error }),
    SCAN_DEVICES_CLEAR_ERROR: (state) => ({ ...state, error: null }),
  },
);

export const scanCounter = ({ connectivity }: ConnectivityRootState): number =>
  connectivity.scan.scanCounter;
export const scanning = (state: ConnectivityRootState): boolean => scanCounter(state) > 0;
export const scanError = ({ connectivity }: ConnectivityRootState): string | null =>
  connectivity.scan.error;
