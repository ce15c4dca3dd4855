import {
  blePermission,
  isBluetoothOff,
  isLocationOff,
  isLocationPermissionGranted,
} from "#/connectivity-module/state/common/selectors";
import type { ConnectivityRootState } from "#/connectivity-module/state/rootState";
import { scanError } from "#/connectivity-module/state/scan";
import { location } from "#/platform/location";

export type Obstacle =
  | "bluetoothPermission"
  | "bluetoothOff"
  | "locationPermission"
  | "locationOff"
  | "scanFailed";

/** What keeps tools from being found. The member is told of one thing at a time. */
export function obstacle(state: ConnectivityRootState): Obstacle | undefined {
  if (blePermission(state) !== "GRANTED") return "bluetoothPermission";
  if (isBluetoothOff(state)) return "bluetoothOff";
  if (location.switchComesFirst && isLocationOff(state)) return "locationOff";
  if (!isLocationPermissionGranted(state)) return "locationPermission";
  if (isLocationOff(state)) return "locationOff";
  return scanError(state) === null ? undefined : "scanFailed";
}
