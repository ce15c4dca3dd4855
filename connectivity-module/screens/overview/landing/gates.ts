import {
  blePermission,
  checkingBLEPermission,
  checkingLocationPermission,
  checkingServiceCrewPermission,
  isBluetoothOff,
  isLocationOff,
  isLocationPermissionGranted,
  locationAvailable,
  requestingBLEPermission,
  requestingLocationPermission,
  serviceCrewPermission,
} from "#/connectivity-module/state/common/selectors";
import type { ConnectivityRootState } from "#/connectivity-module/state/rootState";
import { needCheckTermsAndConditions } from "#/connectivity-module/state/termsAndConditions";

type State = ConnectivityRootState;

/** What a member has to settle before tools are looked for, one after the other. */
export type Gate = "serviceCrew" | "terms" | "bluetoothPermission" | "locationPermission";

/** What keeps the member out of the module. "asking": the cloud has not answered yet. */
function entry(state: State): "asking" | "serviceCrew" | "terms" | undefined {
  if (checkingServiceCrewPermission(state)) return "asking";
  if (!serviceCrewPermission(state)) return "serviceCrew";
  return needCheckTermsAndConditions(state) ? "terms" : undefined;
}

/** The first thing left to settle. Undefined also while the cloud, the phone or the member has yet to answer. */
export function gate(state: State): Gate | undefined {
  const missing = entry(state);
  if (missing) return missing === "asking" ? undefined : missing;

  if (blePermission(state) !== "GRANTED") {
    const isAsking = checkingBLEPermission(state) || requestingBLEPermission(state);
    return isAsking ? undefined : "bluetoothPermission";
  }
  if (isLocationPermissionGranted(state) || !locationAvailable(state)) return undefined;
  const isAsking = checkingLocationPermission(state) || requestingLocationPermission(state);
  return isAsking ? undefined : "locationPermission";
}

export type LandingTab = "ble" | "nfc";
export type Radio = "bluetooth" | "location";

/** What the tools of a tab need and the phone has switched off. */
export function missingRadio(state: State, tab: LandingTab): Radio | undefined {
  if (entry(state)) return undefined;
  if (tab === "ble" && isBluetoothOff(state)) return "bluetooth";
  return isLocationOff(state) ? "location" : undefined;
}
